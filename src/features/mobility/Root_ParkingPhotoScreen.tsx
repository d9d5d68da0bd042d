/*
 * Renders the shared placeholder screen under the name Root_ParkingPhotoScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ParkingPhotoScreen = () => <PlaceholderScreen name="Root_ParkingPhotoScreen" />;
