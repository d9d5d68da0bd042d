/*
 * Renders the shared placeholder screen under the name Profile_BonusScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_BonusScreen = () => <PlaceholderScreen name="Profile_BonusScreen" />;
