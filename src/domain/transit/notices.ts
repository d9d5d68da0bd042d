/*
 * Gathers notices from the line, the journey, its pattern and the calls into one list for display.
 * Each getter picks the sources for its kind of input and passes them through collect to
 * filterNotices. Notices without text go before duplicates are sought, so an empty one can't
 * displace another with the same id.
 */
import { onlyUniquesBasedOnField } from '@/core/utils/onlyUniques';
import type { EstimatedCall, Notice } from './callTypes';
import type { ServiceJourneyWithEstimatedCalls } from './serviceJourneyTypes';
import type { Leg } from './tripTypes';

/** The notices that say something, each once. */
export const filterNotices = (notices: Notice[]) =>
  notices
    .filter(({ text }) => text)
    .filter(onlyUniquesBasedOnField<Notice>('id'))
    .sort((a, b) => a.id.localeCompare(b.id));

/**
 * Lists are joined before filtering, so a notice found on both line and journey appears once. A
 * missing list counts as empty.
 */
const collect = (...lists: (Notice[] | undefined)[]) => filterNotices(lists.flatMap((list) => list ?? []));

export const getNoticesForLeg = ({ line, serviceJourney, fromEstimatedCall, toEstimatedCall }: Leg) =>
  collect(
    line?.notices,
    serviceJourney?.notices,
    serviceJourney?.journeyPattern?.notices,
    fromEstimatedCall?.notices,
    toEstimatedCall?.notices,
  );

/** Those of the journey and of its call at the stop. */
export const getNoticesForServiceJourney = (
  { notices, journeyPattern, line, estimatedCalls }: ServiceJourneyWithEstimatedCalls,
  stopPosition: number,
) =>
  collect(
    notices,
    journeyPattern?.notices,
    line.notices,
    estimatedCalls?.find(({ stopPositionInPattern }) => stopPositionInPattern === stopPosition)?.notices,
  );

/**
 * Here the journey and its line must be present; only the pattern may be missing.
 */
export const getNoticesForEstimatedCall = ({
  notices,
  serviceJourney,
}: Pick<EstimatedCall, 'notices' | 'serviceJourney'>) =>
  collect(
    notices,
    serviceJourney.notices,
    serviceJourney.line.notices,
    serviceJourney.journeyPattern?.notices,
  );
