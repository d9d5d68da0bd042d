/*
 * Renders the shared placeholder screen under the name Root_ScanQrCodeScreen.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ScanQrCodeScreen = () => <PlaceholderScreen name="Root_ScanQrCodeScreen" />;
