import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_LanguageScreen = () => <PlaceholderScreen name="Profile_LanguageScreen" />;
