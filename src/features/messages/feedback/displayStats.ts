import { StoredList } from '@/core/storage/StoredList';
import type { FeedbackQuestion } from './types';

/** How a question has fared on this phone. */
export interface FeedbackDisplayStats {
  viewContext: string;
  surveyVersion: number;
  /** How often the traveller has come to the view. */
  displayCount: number;
  /** The display count at the last answer. */
  answeredAtDisplayCount?: number;
  doNotShowAgain: boolean;
}

type Survey = Pick<FeedbackQuestion, 'viewContext' | 'surveyVersion'>;

const KEPT_VERSIONS = 3;

/** Statistics that make no sense are left alone: their question stays away. */
const storedStats = new StoredList<FeedbackDisplayStats>('@ORV_feedback_display_stats', (text) =>
  JSON.parse(text),
);

/** Counts a visit to the view, and gives the statistics of its question. */
export async function countDisplay(question: Survey) {
  const { viewContext, surveyVersion } = question;
  const isKept = (stats: Survey) =>
    stats.viewContext !== viewContext || stats.surveyVersion >= surveyVersion - KEPT_VERSIONS;
  const first = { doNotShowAgain: false, displayCount: 0, surveyVersion, viewContext };

  const list = await storedStats.change((stored) => {
    const held = findStats(stored, question) ?? first;
    return replaceStats(stored.filter(isKept), { ...held, displayCount: held.displayCount + 1 });
  });
  return findStats(list, question);
}

export const saveStats = (stats: FeedbackDisplayStats) =>
  storedStats.change((stored) => replaceStats(stored, stats));

/** The second answer is the last one. */
export const withAnswer = (stats: FeedbackDisplayStats): FeedbackDisplayStats => ({
  ...stats,
  doNotShowAgain: stats.doNotShowAgain || stats.answeredAtDisplayCount !== undefined,
  answeredAtDisplayCount: stats.displayCount,
});

/** Whether the question may be asked on this visit. */
export function isDue(
  { alwaysShow, gracePeriodDisplayCount = 0, repromptDisplayCount = 0 }: FeedbackQuestion,
  { displayCount, answeredAtDisplayCount, doNotShowAgain }: FeedbackDisplayStats,
) {
  if (alwaysShow) return true;
  if (doNotShowAgain || displayCount <= gracePeriodDisplayCount) return false;
  if (answeredAtDisplayCount === undefined) return true;
  return repromptDisplayCount > 0 && displayCount - answeredAtDisplayCount > repromptDisplayCount;
}

export const isSameSurvey = (a: Survey, b: Survey) =>
  a.viewContext === b.viewContext && a.surveyVersion === b.surveyVersion;

const findStats = (list: FeedbackDisplayStats[], survey: Survey) =>
  list.find((stats) => isSameSurvey(stats, survey));

const replaceStats = (list: FeedbackDisplayStats[], changed: FeedbackDisplayStats) => [
  ...list.filter((stats) => !isSameSurvey(stats, changed)),
  changed,
];
