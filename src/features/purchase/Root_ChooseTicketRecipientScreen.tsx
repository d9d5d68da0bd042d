/*
 * Renders just a placeholder that is given the screen's name.
 */
import { PlaceholderScreen } from '@/ui/components/PlaceholderScreen';

export const Root_ChooseTicketRecipientScreen = () => (
  <PlaceholderScreen name="Root_ChooseTicketRecipientScreen" />
);
