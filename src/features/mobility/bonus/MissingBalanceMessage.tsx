import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { BonusProgramTexts } from './BonusProgramTexts';

export function MissingBalanceMessage({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <MessageInfoBox type="error" message={t(BonusProgramTexts.bonusProfile.noBonusBalance)} style={style} />
  );
}
