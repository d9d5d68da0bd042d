/*
 * Hands the survey list of the remote config to the views below, where each finds the first
 * question with its own viewContext; null entries are passed over.
 */
import { type PropsWithChildren, createContext, useContext } from 'react';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import type { FeedbackQuestion } from './types';

const FeedbackQuestionsContext = createContext<FeedbackQuestion[]>([]);

export function FeedbackQuestionsContextProvider({ children }: PropsWithChildren) {
  // Anything but an array counts as no questions, since the search needs a list.
  const { feedback_questions: questions } = useRemoteConfigContext();
  return (
    <FeedbackQuestionsContext value={Array.isArray(questions) ? questions : []}>
      {children}
    </FeedbackQuestionsContext>
  );
}

/** What the operator asks about a view, if anything. */
export const useFeedbackQuestion = (viewContext: string) =>
  useContext(FeedbackQuestionsContext).find((question) => question?.viewContext === viewContext);
