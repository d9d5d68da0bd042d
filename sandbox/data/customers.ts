import { createHash } from 'node:crypto';
import type { CardType } from '../ticketing/paymentCards';
import type { TicketKind } from '../ticketing/ticketKinds';

interface KnownCustomer {
  phoneNumber: string;
  firstName: string;
  surname: string;
  email: string;
  /** Sees the app's developer menu. */
  isDeveloper?: boolean;
  /** How many of each kind. */
  tickets?: Partial<Record<TicketKind, number>>;
  cards?: CardType[];
  hasRiddenScooter?: boolean;
  /** Phones and travel cards that they use, the first of them in inspection. */
  travelTokens?: { name: string; travelCardId?: string }[];
}

/** People who have used the app before. Anybody else with a phone number becomes a new customer. */
export const knownCustomers: KnownCustomer[] = [
  { phoneNumber: '+4790000001', firstName: 'Kari', surname: 'Nes', email: 'kari.nes@orv.example' },
  { phoneNumber: '+4790000002', firstName: 'Ola', surname: 'Vik', email: 'ola.vik@orv.example' },
  { phoneNumber: '+4790000003', firstName: 'Liv', surname: 'Sund', email: '' },
  {
    phoneNumber: '+4790000004',
    firstName: 'Eva',
    surname: 'Moe',
    email: 'eva.moe@orv.example',
    tickets: {
      single: 1,
      family: 1,
      upcoming: 1,
      sent: 1,
      received: 1,
      'without-code': 1,
      hour24: 1,
      period: 1,
      youth: 1,
      carnet: 1,
      'carnet-in-use': 1,
      boat: 1,
      'boat-period': 1,
      school: 1,
    },
    cards: ['VISA', 'MASTERCARD'],
  },
  {
    phoneNumber: '+4790000005',
    firstName: 'Jon',
    surname: 'Lie',
    email: 'jon.lie@orv.example',
    tickets: { expired: 2, refunded: 1, cancelled: 1, 'carnet-used-up': 1 },
    hasRiddenScooter: true,
  },
  {
    phoneNumber: '+4790000006',
    firstName: 'Mia',
    surname: 'Dahl',
    email: 'mia.dahl@orv.example',
    tickets: { single: 50, period: 50, upcoming: 50, carnet: 50, expired: 100 },
  },
  {
    phoneNumber: '+4790000007',
    firstName: 'Per',
    surname: 'Lund',
    email: 'per.lund@orv.example',
    tickets: { single: 1 },
    travelTokens: [{ name: 'Zolkort', travelCardId: '1234567890' }, { name: 'Pers nettbrett' }],
  },
  {
    phoneNumber: '+4790000009',
    firstName: 'Ida',
    surname: 'Berg',
    email: 'ida.berg@orv.example',
    isDeveloper: true,
  },
];

const hash = (text: string) => createHash('sha256').update(text).digest();

/** 28 letters and digits, the same for the same text: a phone number leads to the same user after any restart. */
export const createUserId = (text: string) =>
  hash(text)
    .toString('base64')
    .replace(/[^A-Za-z0-9]/g, '')
    .slice(0, 28);

const ACCOUNT_PREFIX = 'ORV:CustomerAccount:';

export const toAccountId = (userId: string) => ACCOUNT_PREFIX + userId;

export const toUserId = (accountId: string) => accountId.replace(ACCOUNT_PREFIX, '');

/** What the operator adds to the tokens of its customers. */
export const createCustomerClaims = (userId: string) => ({
  customer_number: 1_000_000 + (hash(userId).readUInt32BE() % 9_000_000),
  abt_id: toAccountId(userId),
});

/** The document that the app finds under "customers", by the user's id. */
export const createCustomerDocument = (userId: string) => ({
  id: toAccountId(userId),
  debug: knownCustomers.some(
    ({ phoneNumber, isDeveloper }) => isDeveloper && createUserId(phoneNumber) === userId,
  ),
  subAccounts: [],
});
