import type { TranslatedText } from '@/core/translations/commons';

export interface FeedbackAlternative {
  alternativeId: string | number;
  alternativeText: Partial<TranslatedText>;
}

/** A question about one view of the app, as the operator configures it. */
export interface FeedbackQuestion {
  /** The view that it is about. */
  viewContext: string;
  /** With a new version the question is asked again, also of those who have answered. */
  surveyVersion: number;
  introText: Partial<TranslatedText>;
  /** Follows a bad opinion. */
  question?: {
    questionId: string | number;
    questionText: Partial<TranslatedText>;
    alternatives: FeedbackAlternative[];
  };
  alwaysShow?: boolean;
  dismissable?: boolean;
  /** How many visits pass before the question is asked. */
  gracePeriodDisplayCount?: number;
  /** How many visits pass before it is asked a second time. */
  repromptDisplayCount?: number;
}

export enum Opinions {
  Good = 'GOOD',
  Bad = 'BAD',
  NotClickedYet = 'NOTCLICKEDYET',
}
