import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { appVersion } from '@/platform/deviceInfo';
import { addDocument } from '@/platform/firebase/documents';
import type { FeedbackDisplayStats } from './displayStats';
import type { FeedbackAlternative, FeedbackQuestion, Opinions } from './types';

export interface GivenFeedback {
  selectedOpinion: Opinions;
  selectedAnswers: FeedbackAlternative[];
  /** What the view tells of the situation that the question is about. */
  metadata: object;
}

/** Without a connection the answer goes out later by itself, and nobody has to wait for it. */
const PATIENCE_MS = 5 * ONE_SECOND_MS;

/** Gives the id of the operator's record; nothing when there is none yet. Never rejects. */
export async function sendFeedback(
  question: FeedbackQuestion,
  { answeredAtDisplayCount, displayCount }: FeedbackDisplayStats,
  feedback: GivenFeedback,
) {
  const sending = addDocument('feedback', {
    ...feedback,
    submitTime: Date.now(),
    appVersion,
    organization: 'orv',
    viewContext: question.viewContext,
    category: question,
    isReprompt: answeredAtDisplayCount,
    displayCount,
  }).catch(notifyBugsnag);
  const waiting = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE_MS));
  return (await Promise.race([sending, waiting])) ?? undefined;
}
