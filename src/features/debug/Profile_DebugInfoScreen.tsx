import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_DebugInfoScreen = () => <PlaceholderScreen name="Profile_DebugInfoScreen" />;
