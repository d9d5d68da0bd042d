import { createMiddleware } from 'hono/factory';
import type { OnBehalfOfAccount, ProfileDetails } from '../../src/domain/profile/profileApi';
import type { NotificationConfig } from '../../src/features/notifications/notificationApi';
import { createUserId, knownCustomers, toAccountId } from '../data/customers';
import { decodeToken } from '../firebase/auth/tokens';

export interface Customer {
  accountId: string;
  phoneNumber?: string;
  profile: ProfileDetails;
  /** To whom the customer has sent tickets. */
  recipients: OnBehalfOfAccount[];
  notifications: NotificationConfig;
  /** By the device's token. */
  devices: Map<string, { language: string; enabled: boolean }>;
}

/** How the profile service writes that there is no name. */
export const NO_NAME = '_';

const createCustomer = (userId: string, phoneNumber?: string): Customer => ({
  accountId: toAccountId(userId),
  phoneNumber,
  profile: { firstName: NO_NAME, surname: NO_NAME, email: '' },
  recipients: [],
  notifications: { modes: [], groups: [] },
  devices: new Map(),
});

export class Customers {
  readonly #byUserId = new Map<string, Customer>();

  constructor() {
    this.reset();
  }

  reset() {
    this.#byUserId.clear();
    const customers = knownCustomers.map(({ phoneNumber, firstName, surname, email }) =>
      Object.assign(this.get(createUserId(phoneNumber), phoneNumber), {
        profile: { firstName, surname, email },
      }),
    );
    const [first, ...others] = customers;
    first!.recipients = others.slice(0, 2).map(({ accountId, phoneNumber, profile }) => ({
      sentToAccountId: accountId,
      sentToAlias: profile.firstName,
      sentToPhoneNumber: phoneNumber!,
    }));
  }

  /** Everybody who uses the app is a customer, also without having logged in. */
  get(userId: string, phoneNumber?: string): Customer {
    const customer = this.#byUserId.get(userId) ?? createCustomer(userId, phoneNumber);
    this.#byUserId.set(userId, customer);
    return customer;
  }

  find(isWanted: (customer: Customer) => boolean): Customer | undefined {
    return [...this.#byUserId.values()].find(isWanted);
  }

  /** Lets requests through that carry a user's token, and tells whose it is. No cache may keep what is theirs. */
  readonly middleware = createMiddleware<{ Variables: { customer: Customer } }>(async (c, next) => {
    const token = c.req.header('authorization')?.replace(/^Bearer /, '');
    const { sub, phone_number } = decodeToken(token ?? '') ?? {};
    if (typeof sub !== 'string') return c.json({ message: 'Not logged in' }, 401);
    c.set('customer', this.get(sub, phone_number as string | undefined));
    c.header('Cache-Control', 'no-store');
    return next();
  });
}
