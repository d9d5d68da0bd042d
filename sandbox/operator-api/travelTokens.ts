import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import { createUserId, knownCustomers, toAccountId } from '../data/customers';
import { refuse } from '../ticketing/refuse';
import { refuseToken } from './refuseToken';

interface TravelToken {
  id: string;
  accountId: string;
  /** What a phone signs with. */
  key: string;
  name: string;
  travelCardId?: string;
  /** What the app tells of the phone. */
  device?: Record<string, string>;
  /** A new phone counts only once it has been activated, a renewed one once that is complete. */
  state: 'pending' | 'active' | 'removed';
  /** The token in whose place it comes. */
  replacedId?: string;
  isInspectable: boolean;
  validFrom: number;
  validTo: number;
}

type NewToken = Pick<TravelToken, 'accountId' | 'name'> & Partial<TravelToken>;

const DAY_MS = 86_400_000;
/** A code that was shown or copied is soon worth nothing. */
const CODE_LIFE_MS = 60_000;
const MOVES_IN_MONTH = 4;
const INSPECTION = 'TOKEN_ACTION_TICKET_INSPECTION';

/** The phones and travel cards of all customers. One of each customer's is the one that counts in inspection. */
export class TravelTokens {
  #tokens: TravelToken[] = [];
  #moves: { accountId: string; month: string }[] = [];

  constructor(readonly now: () => Date) {}

  reset() {
    this.#tokens = [];
    this.#moves = [];
    for (const { phoneNumber, travelTokens = [] } of knownCustomers) {
      const accountId = toAccountId(createUserId(phoneNumber));
      for (const token of travelTokens) this.add({ accountId, state: 'active', ...token });
    }
  }

  /** A customer's first token counts in inspection until they choose another. */
  add(token: NewToken): TravelToken {
    const validFrom = this.now().getTime();
    const added: TravelToken = {
      id: randomUUID(),
      key: randomBytes(16).toString('hex'),
      state: 'pending',
      isInspectable: false,
      validFrom,
      validTo: validFrom + 60 * DAY_MS,
      ...token,
    };
    this.#tokens.push(added);
    if (added.state === 'active') this.#makeInspectable(added, added.isInspectable);
    return added;
  }

  /** Gives the same answer again to an app that has lost the first. */
  activate(accountId: string, id: string, replacedId?: string) {
    const token = this.#tokens.find((one) => one.id === id && one.accountId === accountId);
    if (!token || token.state === 'removed' || token.replacedId !== replacedId)
      return refuseToken('not-found');
    if (token.state === 'active') return token;
    token.state = 'active';
    const replaced = this.#tokens.find((one) => one.id === replacedId);
    if (replaced) replaced.state = 'removed';
    this.#makeInspectable(token, replaced?.isInspectable);
    return token;
  }

  #makeInspectable(token: TravelToken, isChosen = false) {
    const others = this.list(token.accountId).filter((one) => one !== token);
    token.isInspectable = isChosen || !others.some((one) => one.isInspectable);
    if (token.isInspectable) for (const other of others) other.isInspectable = false;
  }

  change(token: TravelToken, changes: Partial<TravelToken>) {
    Object.assign(token, changes);
    if (changes.isInspectable) this.#makeInspectable(token, true);
  }

  list = (accountId?: string) =>
    this.#tokens.filter((one) => one.state === 'active' && (!accountId || one.accountId === accountId));

  find = (id: string) => this.list().find((one) => one.id === id);

  remove(accountId: string, id: string) {
    const token = this.list(accountId).find((one) => one.id === id) ?? refuseToken('not-found');
    token.state = 'removed';
  }

  countMoves = (accountId: string) => ({
    toggleMaxLimit: MOVES_IN_MONTH,
    toggledCount: this.#moves.filter((move) => move.accountId === accountId && move.month === this.#month)
      .length,
  });

  get #month() {
    return this.now().toISOString().slice(0, 7);
  }

  move(accountId: string, id: string) {
    const token = this.list(accountId).find((one) => one.id === id) ?? refuse('No such token');
    if (token.isInspectable) return;
    const { toggleMaxLimit, toggledCount } = this.countMoves(accountId);
    if (toggledCount >= toggleMaxLimit) refuse('No moves left this month', 403);
    this.#moves.push({ accountId, month: this.#month });
    this.#makeInspectable(token, true);
  }

  /** Whose signature stands below a text that a phone has signed, though the token may be over by now. */
  readSignature(signed: string) {
    const [, content = '', signature] = /^(.*)\.(\w+)$/.exec(signed) ?? [];
    const [id, time, ...actions] = content.split('.');
    const token = this.#tokens.find((one) => one.id === id);
    const isGenuine = token && createHmac('sha256', token.key).update(content).digest('hex') === signature;
    return isGenuine ? { token, signedAt: Number(time), actions } : undefined;
  }

  /** What an inspector's device says of a code that it has read. */
  inspect(code: string) {
    const { token, signedAt, actions } = this.readSignature(code) ?? {};
    if (!token) return { isGood: false, reason: 'Nobody has signed this code' };
    const now = this.now().getTime();
    const reason =
      (token.state !== 'active' && 'The token is not active') ||
      (token.validTo < now && 'The token has run out') ||
      (!token.isInspectable && 'Another token counts in inspection') ||
      (!actions?.includes(INSPECTION) && 'The code is for something else') ||
      (Math.abs(now - signedAt!) > CODE_LIFE_MS && 'The code is too old') ||
      undefined;
    return { isGood: !reason, reason, accountId: token.accountId, token: { id: token.id, name: token.name } };
  }
}
