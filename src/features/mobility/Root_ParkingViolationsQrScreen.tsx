/*
 * Renders the shared placeholder screen under the name Root_ParkingViolationsQrScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ParkingViolationsQrScreen = () => (
  <PlaceholderScreen name="Root_ParkingViolationsQrScreen" />
);
