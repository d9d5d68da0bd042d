import { createHash } from 'node:crypto';

interface KnownCustomer {
  phoneNumber: string;
  firstName: string;
  surname: string;
  email: string;
  /** Sees the app's developer menu. */
  isDeveloper?: boolean;
}

/** People who have used the app before. Anybody else with a phone number becomes a new customer. */
export const knownCustomers: KnownCustomer[] = [
  { phoneNumber: '+4790000001', firstName: 'Kari', surname: 'Nes', email: 'kari.nes@orv.example' },
  { phoneNumber: '+4790000002', firstName: 'Ola', surname: 'Vik', email: 'ola.vik@orv.example' },
  { phoneNumber: '+4790000003', firstName: 'Liv', surname: 'Sund', email: '' },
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

export const toAccountId = (userId: string) => `ORV:CustomerAccount:${userId}`;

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
