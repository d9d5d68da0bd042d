import { expect, test } from 'vitest';
import { fetchOnBehalfOfAccounts } from '@/domain/profile/profileApi';
import { listRecentFareContracts } from '@/domain/ticketing/ticketingApi';
import { getStopPlaceConnections } from '@/domain/transit/harbors/harborsApi';
import { operator } from '@/testing/renderRoutes';
import { listRecurringPayments } from './recurringPaymentsApi';

test.each([
  ['stored cards', listRecurringPayments],
  ['saved recipients', fetchOnBehalfOfAccounts],
  ['earlier purchases', listRecentFareContracts],
  ['boats', () => getStopPlaceConnections('north')],
])('an operator who sends nothing for a list has no %s', async (_, ask) => {
  operator.mockResolvedValueOnce(null);
  expect(await ask()).toEqual([]);
});
