import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { minutesBetween } from '@/core/utils/dates';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { type StoredDocument, followDocument, followDocuments } from '@/platform/firebase/documents';
import { FareContractType } from './schemas';
import type { CustomerProfile, FareContract, Reservation } from './types';

export interface Tickets {
  /** The newest first. */
  fareContracts: FareContract[];
  /** Also those of tickets that the app can't read: they are no longer purchases under way. */
  orderIds: unknown[];
}

/** What the operator has told of a customer so far. */
export interface CustomerDocuments {
  own?: Tickets;
  /** Whether the own tickets have come, or never will. */
  hasAnswered?: boolean;
  sent?: Tickets;
  reservations?: Reservation[];
  rejectedReservations?: Reservation[];
  customerProfile?: CustomerProfile;
}

type Selection = Pick<Parameters<typeof followDocuments>[1], 'where' | 'isAfter'>;

/** Calls back with whatever is new. Returns what ends it. */
export function setupFirestoreListeners(userId: string, onChange: (news: CustomerDocuments) => void) {
  const customer = `customers/${userId}`;
  logToBugsnag(`Setting up ticketing Firestore listeners for user ${userId}`);
  const report = (path: string, error: Error) =>
    notifyBugsnag(error, { errorGroupHash: 'ticketing', tab: 'ticket', metadata: { path } });

  const follow = (
    collection: string,
    read: (documents: StoredDocument[]) => CustomerDocuments,
    selection?: Selection,
  ) => {
    const path = `${customer}/${collection}`;
    return followDocuments(path, {
      ...selection,
      onChange: ({ documents }) => {
        logToBugsnag(`${collection} snapshot`, { ...selection?.where, count: documents.length });
        onChange(read(documents));
      },
      onError: (error) => {
        report(path, error);
        if (collection === 'fareContracts') onChange({ hasAnswered: true });
      },
    });
  };

  const ends = [
    follow('fareContracts', (documents) => ({ own: readTickets(documents), hasAnswered: true })),
    follow('sentFareContracts', (documents) => ({ sent: readTickets(documents) })),
    // The operator keeps all purchases for good.
    follow(
      'reservations',
      (documents) => ({ reservations: readReservations(documents).filter(isUnderWay) }),
      {
        isAfter: { created: new Date(Date.now() - ONE_HOUR_MS) },
      },
    ),
    follow('reservations', (documents) => ({ rejectedReservations: readReservations(documents) }), {
      where: { paymentStatus: 'REJECT' },
    }),
    followDocument(customer, {
      onChange: (data) => onChange({ customerProfile: data as CustomerProfile | undefined }),
      onError: (error) => report(customer, error),
    }),
  ];
  return () => ends.forEach((end) => end());
}

const readTickets = (documents: StoredDocument[]): Tickets => ({
  fareContracts: toNewestFirst(documents.flatMap(readFareContract)),
  orderIds: documents.map(({ data }) => data.orderId),
});

function readFareContract({ id, data }: StoredDocument): FareContract[] {
  const { success, error } = FareContractType.safeParse(data);
  if (success) return [data as FareContract];
  notifyBugsnag(error, { errorGroupHash: 'invalid fare contract', metadata: { id } });
  return [];
}

export const toNewestFirst = (fareContracts: FareContract[]) =>
  [...fareContracts].sort((a, b) => b.created.getTime() - a.created.getTime());

const readReservations = (documents: StoredDocument[]) =>
  documents
    .map(({ data }) => data as unknown as Reservation)
    .filter(({ created, orderId }) => created instanceof Date && orderId);

const GIVEN_UP = ['CANCEL', 'CREDIT'];

const isUnderWay = ({ paymentStatus, created }: Reservation) =>
  !!paymentStatus && !GIVEN_UP.includes(paymentStatus) && minutesBetween(created, new Date()) <= 60;
