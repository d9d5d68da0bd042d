import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_PrivacyScreen = () => <PlaceholderScreen name="Profile_PrivacyScreen" />;
