/*
 * Hands out ready-made tickets, and fills the account of a known customer with tickets, cards and
 * a finished scooter trip. The second task uses the first for its tickets, and does nothing for a
 * user whose id doesn't come from a known phone number.
 */
import { createUserId, knownCustomers, toAccountId } from '../data/customers';
import type { ScooterRides } from '../operator-api/scooterRides';
import type { Ticketing } from './ticketing';
import { createTicketOfKind, type TicketKind } from './ticketKinds';
import type { Tickets } from './tickets';

interface Wish {
  kind: TicketKind;
  now: Date;
  startsInMinutes?: number;
  endsInMinutes?: number;
  count?: number;
}

const [kari, ola] = knownCustomers.map(({ phoneNumber }) => toAccountId(createUserId(phoneNumber)));

/** Puts tickets into somebody's app, each bought a minute before the one above it. */
export function giveTickets(tickets: Tickets, holder: string, { count = 1, ...wish }: Wish) {
  // The second person is the first known customer, except for that customer, who is paired with
  // the second.
  const other = holder === kari ? ola! : kari!;
  const given = Array.from({ length: count }, (_, i) => {
    const ticket = createTicketOfKind({ ...wish, holder, other });
    // With a count of 3, the tickets are created 0, 1 and 2 minutes before the time they came
    // with.
    return { ...ticket, created: new Date(ticket.created.getTime() - i * 60_000) };
  });
  tickets.issue(...given);
  return given;
}

interface FirstUse {
  ticketing: Ticketing;
  rides: ScooterRides;
  userId: string;
  now: Date;
}

/** What the known customers have from before, fresh at the moment when they first use the app. */
export function giveBelongings({ ticketing: { tickets, cards }, rides, userId, now }: FirstUse) {
  const known = knownCustomers.find(({ phoneNumber }) => createUserId(phoneNumber) === userId);
  if (!known) return;
  const holder = toAccountId(userId);
  for (const [kind, count] of Object.entries(known.tickets ?? {})) {
    giveTickets(tickets, holder, { kind: kind as TicketKind, count, now });
  }
  // Registering alone leaves a card hidden from its owner's list, so it is stored right away.
  for (const type of known.cards ?? []) cards.store(cards.register(holder, type));
  if (known.hasRiddenScooter) {
    rides.change({ phoneNumber: known.phoneNumber, state: 'FINISHED', minutes: 12 });
  }
}
