import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Ticketing_NotEnabledScreen = () => <PlaceholderScreen name="Ticketing_NotEnabledScreen" />;
