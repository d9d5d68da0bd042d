import { format, parseDate } from '@/core/utils/dates';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';

/** "12/25" for a card that stops being valid with the first moment of 2026. */
export const getExpireDate = (expiresAt: string) =>
  format(new Date(+parseDate(expiresAt) - 24 * ONE_HOUR_MS), 'MM/yy', 'en');
