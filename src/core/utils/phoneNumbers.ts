import { parsePhoneNumberFromString } from 'libphonenumber-js';

const parse = (phoneNumber: string) => parsePhoneNumberFromString(phoneNumber.trim(), { extract: false });

/** "+4799999999" as people write it: "+47 999 99 999". What is no number with a country code stays as it is. */
export const formatPhoneNumber = (phoneNumber: string) =>
  parse(phoneNumber)?.formatInternational() ?? phoneNumber;

/** Splits the country's calling code, without its "+", from the number. */
export function getParsedPrefixAndPhoneNumber(phoneNumber?: string): {
  prefix?: string;
  phoneNumber?: string;
} {
  const parsed = phoneNumber ? parse(phoneNumber) : undefined;
  return parsed
    ? { prefix: parsed.countryCallingCode, phoneNumber: parsed.nationalNumber }
    : { prefix: undefined, phoneNumber };
}

/**
 * The whole number as servers take it ("+4799999999"), or nothing until it is complete. What a phone fills in may
 * begin with a country of its own.
 */
export function toE164PhoneNumber(prefix: string, phoneNumber: string): string | undefined {
  const isWhole = phoneNumber.trim().startsWith('+');
  const parsed = parse(isWhole ? phoneNumber : `+${prefix}${phoneNumber}`);
  return parsed?.isValid() ? parsed.number : undefined;
}
