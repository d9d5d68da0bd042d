/*
 * Renders just a placeholder that is given the screen's name.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_PurchaseConfirmationScreen = () => (
  <PlaceholderScreen name="Root_PurchaseConfirmationScreen" />
);
