import type { StyleProp, ViewStyle } from 'react-native';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { Situation } from '../callTypes';
import { useSituationMessage } from './useSituationMessage';

interface SituationMessageBoxProps {
  situation: Situation;
  noStatusIcon?: boolean;
  a11yLiveRegion?: 'polite';
  style?: StyleProp<ViewStyle>;
}

export function SituationMessageBox({ situation, ...props }: SituationMessageBoxProps) {
  const { message, ...messageProps } = useSituationMessage(situation);
  return message ? <MessageInfoBox message={message} {...messageProps} {...props} /> : null;
}
