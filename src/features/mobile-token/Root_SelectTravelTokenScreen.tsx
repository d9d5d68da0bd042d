import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_SelectTravelTokenScreen = () => <PlaceholderScreen name="Root_SelectTravelTokenScreen" />;
