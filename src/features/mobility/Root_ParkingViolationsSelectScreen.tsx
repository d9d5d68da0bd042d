/*
 * Renders the shared placeholder screen under the name Root_ParkingViolationsSelectScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ParkingViolationsSelectScreen = () => (
  <PlaceholderScreen name="Root_ParkingViolationsSelectScreen" />
);
