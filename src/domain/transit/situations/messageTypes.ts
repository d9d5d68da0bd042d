import type { TranslatedText } from '@/core/translations/commons';
import type { MessageType } from '@/ui/components/messageTypeToIcon';
import type { Notice, Situation } from '../callTypes';
import { SituationsTexts } from '../SituationsTexts';

const fromLeastCritical: readonly MessageType[] = ['valid', 'info', 'warning', 'error'];

/** Sorts the least critical first. */
export const statusComparator = (a: MessageType, b: MessageType) =>
  Math.sign(fromLeastCritical.indexOf(a) - fromLeastCritical.indexOf(b));

/** A step of `reduce`: start it with undefined. */
export function toMostCriticalStatus(current?: MessageType, next?: MessageType) {
  if (!current || !next) return current ?? next;
  return statusComparator(current, next) > 0 ? current : next;
}

export const getMessageTypeForSituation = ({ reportType }: Pick<Situation, 'reportType'>) =>
  reportType === 'incident' ? 'warning' : 'info';

/** The one status that stands for all that is said about a departure, a stop or a ride; none if nothing is. */
export function getMsgTypeForMostCriticalSituationOrNotice(
  situations: Situation[],
  notices: Notice[] = [],
  cancellation = false,
) {
  if (cancellation) return 'error';
  if (situations.some((situation) => getMessageTypeForSituation(situation) === 'warning')) return 'warning';
  return situations.length > 0 || notices.length > 0 ? 'info' : undefined;
}

/** The same for the ear. */
export function getSituationOrNoticeA11yLabel(
  situations: Situation[],
  notices: Notice[],
  cancellation: boolean | undefined,
  t: (text: TranslatedText) => string,
) {
  const type = getMsgTypeForMostCriticalSituationOrNotice(situations, notices, cancellation);
  return type && t(SituationsTexts.a11yLabel[type]);
}
