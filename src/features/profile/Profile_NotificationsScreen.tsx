import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_NotificationsScreen = () => <PlaceholderScreen name="Profile_NotificationsScreen" />;
