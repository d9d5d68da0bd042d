import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_DesignSystemScreen = () => <PlaceholderScreen name="Profile_DesignSystemScreen" />;
