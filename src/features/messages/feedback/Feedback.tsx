/*
 * Shows a survey about one view and takes it from the question to the thanks. Feedback counts the
 * display once per mount and holds the statistics; Survey holds the opinion and the chosen
 * alternatives, and decides from those statistics whether to ask. Submitting sends the answer,
 * shows the thanks and then hands changed statistics back up, where they are kept in state and
 * stored. Nothing renders until the count has come back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { isDefined } from '@/core/utils/isDefined';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { FeedbackTexts } from '../FeedbackTexts';
import {
  type FeedbackDisplayStats,
  countDisplay,
  isDue,
  isSameSurvey,
  saveStats,
  withAnswer,
} from './displayStats';
import { useFeedbackQuestion } from './FeedbackQuestionsContext';
import { GoodOrBadQuestion } from './GoodOrBadQuestion';
import { RenderQuestion } from './RenderQuestion';
import { type GivenFeedback, sendFeedback } from './sendFeedback';
import { SubmittedComponent } from './SubmittedComponent';
import { type FeedbackQuestion, Opinions } from './types';

interface FeedbackProps {
  /** The view that the operator asks about. */
  viewContext: string;
  /** Goes out with the answer. The question shows only while it is given. */
  metadata?: object;
  /** Keeps what the traveller has chosen when the metadata change. */
  avoidResetOnMetadataUpdate?: boolean;
}

/** Asks what the operator wants to know about a view, if it is time. */
export function Feedback({ viewContext, metadata, avoidResetOnMetadataUpdate = false }: FeedbackProps) {
  const question = useFeedbackQuestion(viewContext);
  const [stats, setStats] = useState<FeedbackDisplayStats>();

  // An effect event reads the current question without making it a dependency, so a changed config
  // does not count the same visit again.
  const countThisDisplay = useEffectEvent(() => {
    if (question) countDisplay(question).then(setStats, notifyBugsnag);
  });
  useEffect(() => countThisDisplay(), []);

  const changeStats = (changed: FeedbackDisplayStats) => {
    // The screen follows at once; a failing save is reported and does not bring the question back
    // during this visit.
    setStats(changed);
    saveStats(changed).catch(notifyBugsnag);
  };

  // The statistics belong to the survey that was counted. If the config brings another one
  // meanwhile, they must not decide about it.
  if (!question || !stats || !isSameSurvey(question, stats)) return null;
  return (
    <Survey
      // A new key begins anew.
      key={avoidResetOnMetadataUpdate ? undefined : JSON.stringify(metadata)}
      question={question}
      stats={stats}
      onStatsChange={changeStats}
      metadata={metadata}
    />
  );
}

interface SurveyProps {
  question: FeedbackQuestion;
  stats: FeedbackDisplayStats;
  onStatsChange: (stats: FeedbackDisplayStats) => void;
  metadata?: object;
}

function Survey({ question, stats, onStatsChange, metadata }: SurveyProps) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const styles = useStyles();
  const [opinion, setOpinion] = useState(Opinions.NotClickedYet);
  // In the order of pressing: 'b', then 1, then 'b' again leaves only 1.
  const [selectedIds, setSelectedIds] = useState<(string | number)[]>([]);
  const [isSending, setIsSending] = useState(false);
  const [sent, setSent] = useState<GivenFeedback & { firebaseId?: string }>();

  // Stands before the isDue check, because the answer changes the statistics and the thanks would
  // otherwise vanish with the question. Both returns stand after the hooks, which React needs in
  // the same order on each render.
  if (sent) return <SubmittedComponent viewContext={question.viewContext} {...sent} />;
  if (!metadata || !isDue(question, stats)) return null;

  const submit = async () => {
    const alternatives = question.question?.alternatives ?? [];
    // Keeps the order of choosing, and drops ids that the question no longer has.
    const selectedAnswers = selectedIds
      .map((id) => alternatives.find(({ alternativeId }) => alternativeId === id))
      .filter(isDefined);
    const feedback = { selectedOpinion: opinion, selectedAnswers, metadata };
    // Never set back, since the thanks take the place of the form afterwards.
    setIsSending(true);
    const firebaseId = await sendFeedback(question, stats, feedback);
    setSent({ ...feedback, firebaseId });
    // A survey that always shows does not record its answers, so the next visit asks again.
    if (!question.alwaysShow) onStatsChange(withAnswer(stats));
  };
  const toggleAlternative = (id: string | number) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((selected) => selected !== id) : [...ids, id]));

  // Decides between the two buttons: submitting needs an opinion, and refusing the question for
  // good is offered only before there is one.
  const hasOpinion = opinion !== Opinions.NotClickedYet;
  return (
    <View style={styles.box}>
      <GoodOrBadQuestion question={question} opinion={opinion} onOpinionChange={setOpinion} />
      {opinion === Opinions.Bad && question.question ? (
        <RenderQuestion
          question={question.question}
          selectedIds={selectedIds}
          onAlternativePress={toggleAlternative}
        />
      ) : null}
      {hasOpinion ? (
        <Button
          expanded
          interactiveColor={color.interactive[0]}
          text={t(FeedbackTexts.submitText.submitFeedback)}
          onPress={submit}
          loading={isSending}
        />
      ) : null}
      {!hasOpinion && question.dismissable && !question.alwaysShow ? (
        <Button
          expanded
          mode="tertiary"
          backgroundColor={color.background.neutral[1]}
          text={t(FeedbackTexts.goodOrBadTexts.doNotShowAgain)}
          onPress={() => onStatsChange({ ...stats, doNotShowAgain: true })}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[1].background,
  },
}));
