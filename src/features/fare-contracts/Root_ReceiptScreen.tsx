import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ReceiptScreen = () => <PlaceholderScreen name="Root_ReceiptScreen" />;
