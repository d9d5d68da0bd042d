import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { followDocument, followDocuments } from '@/platform/firebase/documents';
import { Surroundings } from '@/testing/Surroundings';
import { TicketingContextProvider, useTicketingContext } from './TicketingContext';

vi.mock('@/platform/firebase/documents');

const MINUTE = 60_000;

test('a purchase is under way for an hour at most, and no longer once it has become a ticket', () => {
  vi.mocked(followDocument).mockReturnValue(vi.fn());
  vi.mocked(followDocuments).mockReturnValue(vi.fn());
  const { result } = renderHook(useTicketingContext, {
    wrapper: ({ children }) => (
      <Surroundings auth={{ userId: 'kari' }}>
        <TicketingContextProvider>{children}</TicketingContextProvider>
      </Surroundings>
    ),
  });
  const publish = (collection: string, ...documents: object[]) => {
    const [, follower] = vi.mocked(followDocuments).mock.calls.find(([path]) => path.endsWith(collection))!;
    const stored = documents.map((data) => ({ id: '', data: { ...data } }));
    act(() => follower.onChange({ documents: stored, isFromCache: false }));
  };
  const createPurchase = (orderId: string, age: number, paymentStatus = 'CREATE') => ({
    orderId,
    paymentStatus,
    created: new Date(Date.now() - age),
  });

  publish(
    'reservations',
    createPurchase('new', MINUTE),
    createPurchase('paid', MINUTE, 'CAPTURE'),
    createPurchase('given up', MINUTE, 'CANCEL'),
    createPurchase('old', 61 * MINUTE),
  );
  const getOrderIds = () => result.current.reservations.map(({ orderId }) => orderId);
  expect(getOrderIds()).toEqual(['new', 'paid']);
  publish('fareContracts', { orderId: 'paid', travelRights: [] });
  expect(getOrderIds()).toEqual(['new']);
});
