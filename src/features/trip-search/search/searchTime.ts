import type { Language, TranslatedText } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { formatToLongDateTime } from '@/core/utils/dates';
import type { SearchTime } from '@/domain/transit/tripTypes';

export const TripDateOptions = ['now', 'departure', 'arrival'] as const;

/** For a search whose time nobody chose. */
export const SEARCH_NOW: SearchTime = { option: 'now', date: '' };

/** "Now" is when a search starts, not when it was chosen. */
export const sanitizeSearchTime = (searchTime: SearchTime): SearchTime =>
  searchTime.option === 'now' ? { ...searchTime, date: new Date().toISOString() } : searchTime;

/** "Leave now (14:05)" or "Arrive by 05. mars 14:05". */
export function getSearchTimeLabel(
  searchTime: SearchTime,
  timeOfLastSearch: string,
  t: (text: TranslatedText) => string,
  language: Language,
) {
  const { departureNow, departure, arrival } = TripSearchTexts.dateInput;
  const createText = { now: departureNow, departure, arrival }[searchTime.option];
  const date = searchTime.option === 'now' ? timeOfLastSearch : searchTime.date;
  return t(createText(formatToLongDateTime(date, language)));
}
