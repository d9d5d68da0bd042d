import { type FareContract, FareContractState, type TravelRight, TravelRightStatus } from './types';

// What the tests of tickets share.

export const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000);

/** In minutes from now. */
export const createPeriod = (from: number, to: number) => ({
  startDateTime: inMinutes(from),
  endDateTime: inMinutes(to),
});

export const createTravelRight = (changes: Partial<TravelRight> = {}): TravelRight => ({
  id: 'right',
  status: TravelRightStatus.ACTIVATED,
  fareProductRef: 'single',
  authorityRef: 'ORV:Authority:2',
  ...createPeriod(-10, 110),
  ...changes,
});

/** A ticket of the customer "anna", valid from ten minutes ago for two hours. */
export const createTicket = (
  changes: Partial<FareContract> = {},
  right?: Partial<TravelRight>,
): FareContract => ({
  id: 'ticket',
  orderId: 'ABCD2345',
  created: inMinutes(-10),
  customerAccountId: 'anna',
  purchasedBy: 'anna',
  paymentType: ['VISA'],
  qrCode: 'code of the ticket',
  state: FareContractState.Activated,
  totalAmount: '42.00',
  totalTaxAmount: '4.50',
  version: '1',
  travelRights: [createTravelRight(right)],
  ...changes,
});

/** For five journeys in a year. Each period is one that was used. */
export const createCarnet = (...usedAccesses: ReturnType<typeof createPeriod>[]) =>
  createTicket(
    {},
    {
      ...createPeriod(-1000, 500_000),
      maximumNumberOfAccesses: 5,
      numberOfUsedAccesses: usedAccesses.length,
      usedAccesses,
    },
  );
