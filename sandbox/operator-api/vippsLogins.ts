import { randomUUID } from 'node:crypto';
import { knownCustomers } from '../data/customers';

interface Login {
  state: string;
  nonce: string;
}

const VIPPS_USER = knownCustomers[0]!.phoneNumber;

/** Logins that the Vipps page has been opened for, and the app has yet to complete. */
export class VippsLogins {
  readonly #opened = new Map<string, Login>();

  open(login: Login): string {
    const code = randomUUID();
    this.#opened.set(code, login);
    return code;
  }

  /** Returns the phone number of who logs in, once for each code. */
  complete({ authorizationCode, state, nonce }: Login & { authorizationCode: string }): string | undefined {
    const login = this.#opened.get(authorizationCode);
    this.#opened.delete(authorizationCode);
    return login?.state === state && login.nonce === nonce ? VIPPS_USER : undefined;
  }
}
