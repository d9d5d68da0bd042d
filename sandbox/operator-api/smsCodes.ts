import { isValidPhoneNumber } from 'libphonenumber-js';

/** Easy to type for people who try the app. */
const CODE = '123456';
const VALID_MINUTES = 10;
const TRIES = 5;

interface SentCode {
  code: string;
  expires: Date;
  triesLeft: number;
}

type Verdict = 'OK' | 'INVALID_CODE' | 'NOT_FOUND' | 'TOO_MANY_TRIES';

/** The one-time codes that are on their way to somebody's phone. */
export class SmsCodes {
  readonly #codes = new Map<string, SentCode>();
  readonly #now: () => Date;

  constructor(now: () => Date) {
    this.#now = now;
  }

  list = () => Object.fromEntries(this.#codes);

  /** Returns false when the number is none. */
  send(phoneNumber: string): boolean {
    if (!isValidPhoneNumber(phoneNumber)) return false;
    const expires = new Date(this.#now().getTime() + VALID_MINUTES * 60_000);
    this.#codes.set(phoneNumber, { code: CODE, expires, triesLeft: TRIES });
    return true;
  }

  verify(phoneNumber: string, code: string): Verdict {
    const sent = this.#codes.get(phoneNumber);
    if (!sent || sent.expires < this.#now()) return 'NOT_FOUND';
    if (sent.triesLeft === 0) return 'TOO_MANY_TRIES';
    sent.triesLeft--;
    if (code !== sent.code) return 'INVALID_CODE';
    this.#codes.delete(phoneNumber);
    return 'OK';
  }

  clear() {
    this.#codes.clear();
  }
}
