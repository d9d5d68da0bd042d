import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_TravelTokenScreen = () => <PlaceholderScreen name="Profile_TravelTokenScreen" />;
