/*
 * Renders just a placeholder with the screen's name, passing `hasHeader` as false.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const TicketTabNav_PurchaseTabScreen = () => (
  <PlaceholderScreen name="TicketTabNav_PurchaseTabScreen" hasHeader={false} />
);
