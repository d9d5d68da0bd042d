import { expect, test } from 'vitest';
import { queryClient } from '@/core/api/queryClient';
import { operator } from '@/testing/renderRoutes';
import { readActiveBookingNow } from './bookingCache';

test('somebody who waits for what has become of a trip is told after one try', async () => {
  operator.mockRejectedValue(new Error('No network'));
  await expect(readActiveBookingNow(queryClient, 'nb')).rejects.toThrow('No network');
  expect(operator).toHaveBeenCalledOnce();
});
