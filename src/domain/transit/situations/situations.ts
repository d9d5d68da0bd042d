import type { Language } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { isAfter, isBefore } from '@/core/utils/dates';
import type { Situation } from '../callTypes';

/** Makes a filter that keeps the situations of that moment. */
export const isSituationValidAtDate =
  (date: Date | string = new Date()) =>
  ({ validityPeriod }: Pick<Situation, 'validityPeriod'>) => {
    const { startTime, endTime } = validityPeriod ?? {};
    return (!startTime || isAfter(date, startTime)) && (!endTime || isBefore(date, endTime));
  };

/** What a list shows of a situation. */
export const getSituationSummary = ({ summary, description }: Situation, language: Language) =>
  getTextForLanguage(summary, language) || getTextForLanguage(description, language) || undefined;

/** The same disruption may be attached to several things. */
export const getUniqueSituations = (situations: Situation[] = []) =>
  situations.filter(
    (situation, index) => situations.findIndex((other) => isSame(situation, other)) === index,
  );

function isSame(a: Situation, b: Situation) {
  if (a.id || b.id) return a.id === b.id;
  return a.situationNumber ? a.situationNumber === b.situationNumber : a === b;
}
