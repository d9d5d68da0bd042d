/*
 * Renders the shared placeholder screen under the name Root_ParkingViolationsPhotoScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ParkingViolationsPhotoScreen = () => (
  <PlaceholderScreen name="Root_ParkingViolationsPhotoScreen" />
);
