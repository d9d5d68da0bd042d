/*
 * Holds the issued fare contracts and decides what may be done with each of them. Questions go
 * through select or the map; consume, start and refund leave the old contract as it is, build a
 * changed one with the same id and pass it to issue, which replaces the entry and writes the
 * documents. Whether a ticket is over, begun or in use is worked out from the clock at each call.
 */
import { toUserId } from '../data/customers';
import type { DocumentStore } from '../firebase/firestore/documentStore';
import { ContractState, type FareContract, RightStatus, type TravelRight } from './records';
import { refuse } from './refuse';

const ACCESS_MINUTES = 90;

/**
 * A refund or cancellation ends a ticket whatever its dates say. Otherwise all rights must have
 * ended, and the end itself is outside: a ticket until 12:00 is over at 12:00.
 */
const isOver = ({ state, travelRights }: FareContract, now: Date) =>
  state === ContractState.refunded ||
  state === ContractState.cancelled ||
  travelRights.every(({ endDateTime }) => endDateTime <= now);

const hasBegun = ({ travelRights }: FareContract, now: Date) =>
  travelRights.some(({ startDateTime }) => startDateTime <= now);

/**
 * A right without a maximum counts as 0 of 0, so it has no access left.
 */
const hasAccessLeft = ({ maximumNumberOfAccesses = 0, numberOfUsedAccesses = 0 }: TravelRight) =>
  numberOfUsedAccesses < maximumNumberOfAccesses;

/**
 * Having a maximum at all makes a punch card, whether or not any journeys are left.
 */
const isCarnet = ({ travelRights }: FareContract) =>
  travelRights.some(({ maximumNumberOfAccesses }) => maximumNumberOfAccesses !== undefined);

const isInUse = ({ travelRights }: FareContract, now: Date) =>
  travelRights.some(({ usedAccesses = [] }) => usedAccesses.some(({ endDateTime }) => endDateTime > now));

/** Everybody's tickets. Each stands among its owner's documents, and among the buyer's when that is somebody else. */
export class Tickets {
  readonly #byId = new Map<string, FareContract>();
  readonly #documents: DocumentStore;
  readonly #now: () => Date;

  constructor(documents: DocumentStore, now: () => Date) {
    this.#documents = documents;
    this.#now = now;
  }

  /**
   * Empties only the map; documents that were already written are not touched here.
   */
  clear() {
    this.#byId.clear();
  }

  /**
   * Also serves for updates, since a ticket with a known id takes the place of the old one. The
   * copies are gathered first and written with a single putAll, so owner and buyer get the same
   * version.
   */
  issue(...tickets: FareContract[]) {
    const copies: Record<string, FareContract> = {};
    for (const ticket of tickets) {
      const { id, customerAccountId, purchasedBy } = ticket;
      this.#byId.set(id, ticket);
      copies[`customers/${toUserId(customerAccountId)}/fareContracts/${id}`] = ticket;
      if (purchasedBy !== customerAccountId) {
        copies[`customers/${toUserId(purchasedBy)}/sentFareContracts/${id}`] = ticket;
      }
    }
    this.#documents.putAll(copies);
  }

  /** The newest first. */
  select = (isWanted: (ticket: FareContract) => boolean) =>
    [...this.#byId.values()].filter(isWanted).toSorted((a, b) => b.created.getTime() - a.created.getTime());

  /**
   * If several tickets share an order, the one created last is found; undefined if there is none.
   */
  findOrder = (orderId: string) => this.select((ticket) => ticket.orderId === orderId)[0];

  /** What somebody can still travel with, or what they no longer can. */
  list(accountId: string, availability: 'Available' | 'Historical') {
    const now = this.#now();
    // A punch card whose last access still runs stays available until that access ends, although
    // no journeys are left.
    const isAvailable = (ticket: FareContract) =>
      !isOver(ticket, now) &&
      (!isCarnet(ticket) || isInUse(ticket, now) || ticket.travelRights.some(hasAccessLeft));
    // Comparing the two truth values makes the lists complements: each ticket of the owner is in
    // exactly one of them.
    return this.select(
      (ticket) =>
        ticket.customerAccountId === accountId && isAvailable(ticket) === (availability === 'Available'),
    );
  }

  /** What an inspector's device says of the code that a ticket came with; nothing of other codes. */
  inspect(code: string) {
    const ticket = this.select(({ qrCode }) => qrCode === code)[0];
    if (!ticket) return undefined;
    const now = this.#now();
    // Journeys left are not enough for a punch card: one must be under way. Other tickets only
    // need to have begun and not be over.
    const isGood = !isOver(ticket, now) && (isCarnet(ticket) ? isInUse(ticket, now) : hasBegun(ticket, now));
    return {
      isGood,
      reason: isGood ? undefined : 'The ticket is not valid now',
      accountId: ticket.customerAccountId,
      ticket: { id: ticket.id },
    };
  }

  /** Uses one access of a punch card. */
  consume(accountId: string, id: string) {
    const ticket = this.#getOwn(accountId, id);
    const now = this.#now();
    // refuse throws, so nothing is issued unless each of these checks passes.
    if (isOver(ticket, now)) refuse('The punch card is over');
    if (isInUse(ticket, now)) refuse('The punch card is in use');
    const right = ticket.travelRights.find(hasAccessLeft) ?? refuse('No journeys are left');
    const access = {
      startDateTime: now,
      endDateTime: new Date(now.getTime() + ACCESS_MINUTES * 60_000),
    };
    // With two accesses used this makes three, and the new one, ending 90 minutes from now, goes
    // last in the list.
    const used = {
      ...right,
      status: RightStatus.activated,
      numberOfUsedAccesses: (right.numberOfUsedAccesses ?? 0) + 1,
      usedAccesses: [...(right.usedAccesses ?? []), access],
    };
    // The right is recognised by identity, so only the one that was found changes, even if another
    // has equal contents.
    this.issue({
      ...ticket,
      state: ContractState.activated,
      travelRights: ticket.travelRights.map((other) => (other === right ? used : other)),
    });
  }

  /** Lets a ticket begin now that was to begin later, and end as much earlier. */
  start(accountId: string, id: string) {
    const ticket = this.#getOwn(accountId, id);
    const now = this.#now();
    const begins = Math.min(...ticket.travelRights.map(({ startDateTime }) => startDateTime.getTime()));
    // A start at this very moment counts as begun, so a second call is refused.
    if (isCarnet(ticket) || isOver(ticket, now) || begins <= now.getTime()) {
      refuse('The ticket has no start ahead');
    }
    // All rights move by the same amount, measured from the earliest start, which keeps their
    // lengths and the gaps between them: 600 to 690 minutes ahead becomes 0 to 90.
    const advance = (moment: Date) => new Date(moment.getTime() - begins + now.getTime());
    this.issue({
      ...ticket,
      state: ContractState.activated,
      travelRights: ticket.travelRights.map((right) => ({
        ...right,
        startDateTime: advance(right.startDateTime),
        endDateTime: advance(right.endDateTime),
      })),
    });
  }

  /** Only who has paid gets money back, and only for what has not been used up. */
  isRefundable(accountId: string, orderId: string) {
    // An unknown order gives false, because undefined equals no account. A ticket with a bookingId
    // is not refundable, nor is a punch card after its first use.
    const ticket = this.findOrder(orderId);
    return (
      ticket?.purchasedBy === accountId &&
      !ticket.bookingId &&
      !isOver(ticket, this.#now()) &&
      ticket.travelRights.every(({ numberOfUsedAccesses = 0 }) => numberOfUsedAccesses === 0)
    );
  }

  refund(accountId: string, orderId: string) {
    const ticket = this.findOrder(orderId);
    // An unknown order ends here as well, with the same 403. The return also tells the compiler
    // that there is a ticket from here on.
    if (ticket?.purchasedBy !== accountId) return refuse('Somebody else has paid', 403);
    if (!this.isRefundable(accountId, orderId)) refuse('The ticket is not refundable');
    this.issue({
      ...ticket,
      state: ContractState.refunded,
      travelRights: ticket.travelRights.map((right) => ({ ...right, status: RightStatus.refunded })),
    });
  }

  #getOwn(accountId: string, id: string) {
    // An unknown id and a ticket of another account get the same answer.
    const ticket = this.#byId.get(id);
    return ticket?.customerAccountId === accountId ? ticket : refuse('The ticket is somebody else’s', 403);
  }
}
