import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Surroundings } from '@/testing/Surroundings';
import { createCarnet, createPeriod, createTicket } from './testTicket';
import { useFareContractInfo } from './useFareContractInfo';
import { useStartOptions } from './useStartOptions';

const sent = createTicket({ id: 'sent', customerAccountId: 'ola' });
const received = createTicket({ purchasedBy: 'ola' });
const withoutBuyer = createTicket({ purchasedBy: undefined });

test.each([
  ['own', createTicket(), 'anna', 'valid'],
  ['sent', sent, 'anna', 'sent'],
  ['received', received, 'anna', 'valid'],
  ['bought by nobody known', withoutBuyer, 'anna', 'valid'],
  // The app opened without a network, and doesn't know its customer's account.
  ['own', createTicket(), undefined, 'valid'],
  ['sent', sent, undefined, 'sent'],
  ['received', received, undefined, 'valid'],
  ['bought by nobody known', withoutBuyer, undefined, 'valid'],
])('a ticket that is %s, seen by %3$s, is %4$s', (_, ticket, abtCustomerId, validity) => {
  const { result } = renderHook(() => useFareContractInfo(ticket), {
    wrapper: ({ children }) => (
      <Surroundings auth={{ abtCustomerId }} sentFareContracts={[sent]}>
        {children}
      </Surroundings>
    ),
  });
  expect(result.current.validityStatus).toBe(validity);
});

const coming = createTicket({}, createPeriod(10, 60));

test.each([
  ['a ticket for later', coming, 'anna', { canBeActivated: true, canBeConsumed: false }],
  ['a carnet', createCarnet(), 'anna', { canBeActivated: false, canBeConsumed: true }],
  [
    'a carnet in use',
    createCarnet(createPeriod(-5, 5)),
    'anna',
    { canBeActivated: false, canBeConsumed: false },
  ],
  ['a ticket for later', coming, 'ola', { canBeActivated: false, canBeConsumed: false }],
  ['a carnet', createCarnet(), 'ola', { canBeActivated: false, canBeConsumed: false }],
])('%s of anna, in the hands of %3$s: %4$o', (_, ticket, abtCustomerId, options) => {
  const { result } = renderHook(() => useStartOptions(ticket), {
    wrapper: ({ children }) => (
      <Surroundings auth={{ abtCustomerId }} remoteConfig={{ enable_activate_ticket_now: true }}>
        {children}
      </Surroundings>
    ),
  });
  expect(result.current).toEqual(options);
});
