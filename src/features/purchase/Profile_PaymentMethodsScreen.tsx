/*
 * Renders just a placeholder that is given the screen's name.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Profile_PaymentMethodsScreen = () => <PlaceholderScreen name="Profile_PaymentMethodsScreen" />;
