/*
 * Renders just a placeholder that is given the screen's name.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_PurchaseOverviewScreen = () => <PlaceholderScreen name="Root_PurchaseOverviewScreen" />;
