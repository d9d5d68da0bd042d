import { expect, test } from 'vitest';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { sortFcOrReservationByValidityAndCreation } from './sortFcOrReservationByValidityAndCreation';

test('purchases come first, then what is valid, and the newest before the older', () => {
  const ticket = (id: string, minute: number) => ({ id, created: new Date(minute) }) as FareContract;
  const purchase = (orderId: string, minute: number) =>
    ({ orderId, transactionId: 1, created: new Date(minute) }) as Reservation;
  const entries = [
    ticket('expired', 9),
    ticket('valid', 2),
    purchase('older', 0),
    ticket('valid and newer', 3),
    purchase('newer', 1),
  ];
  const sorted = sortFcOrReservationByValidityAndCreation(entries, ({ id }) => id.startsWith('valid'));
  expect(sorted.map((entry) => ('id' in entry ? entry.id : entry.orderId))).toEqual([
    'newer',
    'older',
    'valid and newer',
    'valid',
    'expired',
  ]);
});
