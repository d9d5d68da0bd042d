import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { setCurrentUserId } from '@/core/auth/currentUser';
import { operator } from '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { useInitShmoOneStopBookingMutation } from './useInitShmoOneStopBookingMutation';

test('after a change of user nobody asks what has become of the start: the answer would be about the next one', async () => {
  onTestFinished(() => setCurrentUserId(''));
  let fail = () => {};
  operator.mockImplementation(async (request) => {
    if (request.startsWith('post'))
      await new Promise((_, reject) => (fail = () => reject(new Error('Lost'))));
    return null;
  });
  const { result } = renderHook(useInitShmoOneStopBookingMutation, {
    wrapper: ({ children }) => <Surroundings auth={{ userId: 'anna' }}>{children}</Surroundings>,
  });
  act(() =>
    result.current.start({
      recurringPaymentId: 1,
      coordinates: { latitude: 62, longitude: 6 },
      operatorId: 'kystspark',
    }),
  );
  await waitFor(() => expect(operator).toHaveBeenCalledTimes(2));
  setCurrentUserId('berit');
  act(fail);
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(operator).toHaveBeenCalledTimes(2);
});
