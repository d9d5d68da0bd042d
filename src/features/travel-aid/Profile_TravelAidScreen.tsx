import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_TravelAidScreen = () => <PlaceholderScreen name="Profile_TravelAidScreen" />;
