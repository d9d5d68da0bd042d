import type { Language, TranslatedText } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { formatToLongDateTime } from '@/core/utils/dates';
import { secondsToDuration } from '@/core/utils/durations';
import { ONE_HOUR_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { fareContractValidityUnits } from '@/domain/ticketing/fareContractValidityUnits';
import type { ValidityStatus } from '@/domain/ticketing/types';

const texts = FareContractTexts.validityHeader;

type Translate = (text: TranslatedText) => string;

/** "2 minutter og 5 sekunder": the shorter it is, the more exactly it is told. */
export function formatValidityDuration(milliseconds: number, language: Language, t: Translate) {
  const seconds = milliseconds / ONE_SECOND_MS;
  return secondsToDuration(seconds, language, {
    conjunction: t(texts.durationDelimiter),
    serialComma: false,
    units: fareContractValidityUnits(seconds),
  });
}

interface ShownValidity {
  validityStatus: ValidityStatus;
  /** In milliseconds, as the others. */
  now: number;
  validFrom: number;
  validTo: number;
  created: Date;
}

/** How long a ticket is still valid, or what became of it. */
export function validityTimeText(
  { validityStatus, now, validFrom, validTo, created }: ShownValidity,
  language: Language,
  t: Translate,
) {
  const tell = (milliseconds: number) => formatValidityDuration(milliseconds, language, t);
  switch (validityStatus) {
    case 'refunded':
      return t(texts.refunded);
    case 'cancelled':
      return t(texts.cancelled);
    case 'upcoming':
      return t(texts.upcoming(tell(validFrom - now)));
    case 'valid':
      return t(texts.valid(tell(validTo - now)));
    case 'expired':
      return t(
        now - validTo < ONE_HOUR_MS
          ? texts.recentlyExpired(tell(now - validTo))
          : texts.expired(formatToLongDateTime(new Date(validTo), language)),
      );
    case 'sent':
      return t(texts.sent(formatToLongDateTime(created, language)));
    case 'inactive':
      return t(texts.inactiveCarnet);
    default:
      validityStatus satisfies never;
      return t(texts.unknown);
  }
}
