import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_TicketInformationScreen = () => <PlaceholderScreen name="Root_TicketInformationScreen" />;
