/*
 * Renders the shared placeholder screen under the name Root_ContactScooterOperatorScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ContactScooterOperatorScreen = () => (
  <PlaceholderScreen name="Root_ContactScooterOperatorScreen" />
);
