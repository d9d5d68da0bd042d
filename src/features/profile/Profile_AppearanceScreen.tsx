import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_AppearanceScreen = () => <PlaceholderScreen name="Profile_AppearanceScreen" />;
