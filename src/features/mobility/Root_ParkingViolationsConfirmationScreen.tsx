/*
 * Renders the shared placeholder screen under the name Root_ParkingViolationsConfirmationScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ParkingViolationsConfirmationScreen = () => (
  <PlaceholderScreen name="Root_ParkingViolationsConfirmationScreen" />
);
