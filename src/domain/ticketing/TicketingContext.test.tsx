import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { followDocument, followDocuments } from '@/platform/firebase/documents';
import { publishDocuments } from '@/testing/publishDocuments';
import { Surroundings } from '@/testing/Surroundings';
import { TicketingContextProvider, useTicketingContext } from './TicketingContext';

vi.mock('@/platform/firebase/documents');

const MINUTE = 60_000;

test('a purchase is under way for an hour at most, and no longer once it has become a ticket', async () => {
  vi.mocked(followDocument).mockReturnValue(vi.fn());
  vi.mocked(followDocuments).mockReturnValue(vi.fn());
  const { result } = renderHook(useTicketingContext, {
    wrapper: ({ children }) => (
      <Surroundings auth={{ userId: 'kari' }}>
        <TicketingContextProvider>{children}</TicketingContextProvider>
      </Surroundings>
    ),
  });
  const createPurchase = (orderId: string, age: number, paymentStatus = 'CREATE') => ({
    orderId,
    paymentStatus,
    created: new Date(Date.now() - age),
  });

  await publishDocuments('reservations', {
    1: createPurchase('new', MINUTE),
    2: createPurchase('paid', MINUTE, 'CAPTURE'),
    3: createPurchase('given up', MINUTE, 'CANCEL'),
    4: createPurchase('old', 61 * MINUTE),
  });
  const getOrderIds = () => result.current.reservations.map(({ orderId }) => orderId);
  expect(getOrderIds()).toEqual(['new', 'paid']);
  await publishDocuments('fareContracts', { 1: { orderId: 'paid', travelRights: [] } });
  expect(getOrderIds()).toEqual(['new']);
});
