/*
 * Renders the shared placeholder screen under the name Root_ShmoOnboardingScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ShmoOnboardingScreen = () => <PlaceholderScreen name="Root_ShmoOnboardingScreen" />;
