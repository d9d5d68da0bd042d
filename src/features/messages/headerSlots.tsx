import type { ComponentProps } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { HeaderPressable } from '@/ui/components/HeaderPressable';
import type { HeaderSlotButtonProps, HeaderSlots } from '@/ui/components/HeaderSlotsContext';
import { GlobalMessage } from './global-messages/GlobalMessage';
import { useChatIcon } from './support-chat/useChatIcon';
import { useServiceDisruptionIcon } from './support-chat/useServiceDisruptionIcon';

/** What every screen header shows of this feature. */
export const headerSlots: HeaderSlots = {
  GlobalMessages: HeaderMessages,
  ChatButton,
  ServiceDisruptionButton,
};

/** Long ones scroll, so that they always leave room for the screen itself. */
function HeaderMessages(props: ComponentProps<typeof GlobalMessage>) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView scrollsToTop={false} style={{ flexGrow: 0, maxHeight: 0.4 * height }}>
      <GlobalMessage {...props} />
    </ScrollView>
  );
}

function ChatButton({ color, testID, analyticsEventContext }: HeaderSlotButtonProps) {
  const icon = useChatIcon(color, testID);
  return <HeaderPressable {...icon} type="chat" analyticsEventContext={analyticsEventContext} />;
}

function ServiceDisruptionButton({ color, testID, analyticsEventContext }: HeaderSlotButtonProps) {
  const icon = useServiceDisruptionIcon(color, testID);
  return <HeaderPressable {...icon} type="status-disruption" analyticsEventContext={analyticsEventContext} />;
}
