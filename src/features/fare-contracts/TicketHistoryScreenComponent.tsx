import type { TicketHistoryMode } from '@/core/navigation/routeParams';
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export interface TicketHistoryScreenProps {
  mode: TicketHistoryMode;
  onPressFareContract: (fareContractId: string) => void;
}

export const TicketHistoryScreenComponent = (_: TicketHistoryScreenProps) => (
  <PlaceholderScreen name="TicketHistoryScreen" />
);
