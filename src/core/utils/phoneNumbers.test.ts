import { expect, test } from 'vitest';
import { toE164PhoneNumber } from './phoneNumbers';

test.each([
  ['47', '900 00 001', '+4790000001'],
  ['47', '900 00 00', undefined],
  ['47', '', undefined],
  ['46', '70 123 45 67', '+46701234567'],
  ['47', '+46 70 123 45 67', '+46701234567'],
])('+%s %s', (prefix, phoneNumber, whole) => expect(toE164PhoneNumber(prefix, phoneNumber)).toBe(whole));
