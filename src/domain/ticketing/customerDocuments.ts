import { readIfFits } from '@/core/api/readAnswer';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { minutesBetween } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { type StoredDocument, followDocument, followDocuments } from '@/platform/firebase/documents';
import { getPaymentState } from './getPaymentState';
import { type Tickets, readFareContract, readOrderIds, toNewestFirst } from './readTickets';
import { CustomerProfileType, ReservationType } from './schemas';
import type { CustomerProfile, FareContract, Reservation } from './types';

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

interface Collection extends Pick<Parameters<typeof followDocuments>[1], 'where' | 'isAfter'> {
  /** In reports, as the next. */
  name: string;
  snapshotName: string;
  read: (documents: StoredDocument[]) => CustomerDocuments;
  /** What is known once the operator has refused to tell. */
  refused?: CustomerDocuments;
}

/** Calls back with whatever is new. Returns what ends it. */
export function setupFirestoreListeners(userId: string, onChange: (news: CustomerDocuments) => void) {
  const customer = `customers/${userId}`;
  logToBugsnag(`Setting up ticketing Firestore listeners for user ${userId}`);
  const report = (error: Error, name: string) =>
    notifyBugsnag(error, {
      tab: 'ticket',
      metadata: { abtCustomerId: userId, description: `Error setting up Firestore listener for ${name}` },
    });

  const follow = (path: string, { name, snapshotName, read, refused, ...selection }: Collection) =>
    followDocuments(`${customer}/${path}`, {
      ...selection,
      onChange({ documents }) {
        logToBugsnag(snapshotName, { count: documents.length });
        onChange(read(documents));
      },
      onError(error) {
        report(error, name);
        if (refused) onChange(refused);
      },
    });

  const [readOwn, readSent] = [createTicketReader(), createTicketReader()];
  const ends = [
    follow('fareContracts', {
      name: 'fare contracts',
      snapshotName: 'farecontract_snapshot',
      read: (documents) => ({ own: readOwn(documents), hasAnswered: true }),
      refused: { hasAnswered: true },
    }),
    follow('sentFareContracts', {
      name: 'sent fare contracts',
      snapshotName: 'sentfarecontract_snapshot',
      read: (documents) => ({ sent: readSent(documents) }),
    }),
    follow('reservations', {
      name: 'reservations',
      snapshotName: 'reservations_snapshot',
      read: (documents) => ({ reservations: readReservations(documents) }),
      // The operator keeps all purchases for good.
      isAfter: { created: new Date(Date.now() - ONE_HOUR_MS) },
    }),
    follow('reservations', {
      name: 'rejected reservations',
      snapshotName: 'rejected_reservations_snapshot',
      read: (documents) => ({ rejectedReservations: readReservations(documents) }),
      where: { paymentStatus: 'REJECT' },
    }),
    followDocument(customer, {
      onChange(data) {
        logToBugsnag('customer_profile_fetched', { customerProfileId: data?.id });
        onChange({ customerProfile: readIfFits(CustomerProfileType, data) });
      },
      onError: (error) => report(error, 'customer profile'),
    }),
  ];
  return () => ends.forEach((end) => end());
}

/** A ticket whose document can no longer be read stays as it was known. */
function createTicketReader() {
  let known = new Map<string, FareContract>();
  return (documents: StoredDocument[]): Tickets => {
    const fareContracts = new Map<string, FareContract>();
    for (const { id, data } of documents) {
      const fareContract = readFareContract(data) ?? known.get(id);
      if (fareContract) fareContracts.set(id, fareContract);
    }
    known = fareContracts;
    return {
      fareContracts: toNewestFirst([...known.values()]),
      orderIds: readOrderIds(documents.map(({ data }) => data)),
    };
  };
}

export const readReservations = (documents: StoredDocument[]) =>
  documents.map(({ data }) => readIfFits(ReservationType, data)).filter(isDefined);

/** For an hour at most, unless it was given up. */
export const isUnderWay = (reservation: Reservation) =>
  !!reservation.paymentStatus &&
  getPaymentState(reservation) !== 'given up' &&
  minutesBetween(reservation.created, new Date()) <= 60;
