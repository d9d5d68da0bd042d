import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const TicketTabNav_AvailableFareContractsTabScreen = () => (
  <PlaceholderScreen name="TicketTabNav_AvailableFareContractsTabScreen" hasHeader={false} />
);
