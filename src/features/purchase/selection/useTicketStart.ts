import { isInThePast } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import type { PurchaseSelection } from '../types';

/** When the ticket is to start. Nothing means now, and so does a chosen time that has passed meanwhile. */
export const useTicketStart = ({ travelDate }: Pick<PurchaseSelection, 'travelDate'>) =>
  useClockReading(() => (travelDate && !isInThePast(travelDate) ? travelDate : undefined));
