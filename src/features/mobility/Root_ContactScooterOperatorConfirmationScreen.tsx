/*
 * Renders the shared placeholder screen under the name
 * Root_ContactScooterOperatorConfirmationScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ContactScooterOperatorConfirmationScreen = () => (
  <PlaceholderScreen name="Root_ContactScooterOperatorConfirmationScreen" />
);
