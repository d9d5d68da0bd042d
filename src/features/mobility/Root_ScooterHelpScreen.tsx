/*
 * Renders the shared placeholder screen under the name Root_ScooterHelpScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ScooterHelpScreen = () => <PlaceholderScreen name="Root_ScooterHelpScreen" />;
