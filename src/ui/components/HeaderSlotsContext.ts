import { type ComponentType, createContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import type { ColorChoice, ContrastColor } from '@/ui/theme';

export interface HeaderSlotButtonProps {
  color?: ColorChoice;
  /** For the icon. */
  testID?: string;
  analyticsEventContext?: string;
}

/** What features give to every header. The app hands it in once, at the top. */
export interface HeaderSlots {
  /** The published messages of a place. */
  GlobalMessages?: ComponentType<{
    globalMessageContext: GlobalMessageContextEnum;
    textColor: ContrastColor;
    style: StyleProp<ViewStyle>;
  }>;
  /** Both draw a `HeaderPressable`. */
  ChatButton?: ComponentType<HeaderSlotButtonProps>;
  ServiceDisruptionButton?: ComponentType<HeaderSlotButtonProps>;
}

export const HeaderSlotsContext = createContext<HeaderSlots>({});
