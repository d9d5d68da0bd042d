import { HeaderPressable } from '@/ui/components/HeaderPressable';
import type { HeaderSlotButtonProps, HeaderSlots } from '@/ui/components/HeaderSlotsContext';
import { GlobalMessage } from './global-messages/GlobalMessage';
import { useChatIcon } from './support-chat/useChatIcon';
import { useServiceDisruptionIcon } from './support-chat/useServiceDisruptionIcon';

/** What every screen header shows of this feature. */
export const headerSlots: HeaderSlots = {
  GlobalMessages: GlobalMessage,
  ChatButton,
  ServiceDisruptionButton,
};

function ChatButton({ color, testID, analyticsEventContext }: HeaderSlotButtonProps) {
  const icon = useChatIcon(color, testID);
  return <HeaderPressable {...icon} type="chat" analyticsEventContext={analyticsEventContext} />;
}

function ServiceDisruptionButton({ color, testID, analyticsEventContext }: HeaderSlotButtonProps) {
  const icon = useServiceDisruptionIcon(color, testID);
  return <HeaderPressable {...icon} type="status-disruption" analyticsEventContext={analyticsEventContext} />;
}
