/*
 * Lists the alternatives of the follow-up question as checkboxes. The chosen ids come from the
 * parent, and a press only reports the id back; the parent adds or removes it and renders again.
 * Several can therefore be checked at once, and the choice outlives this component when it is
 * hidden.
 */
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { FeedbackTexts } from '../FeedbackTexts';
import type { FeedbackAlternative, FeedbackQuestion } from './types';

interface RenderQuestionProps {
  /**
   * The question is optional in a survey, so the parent must check that it is there before
   * rendering this.
   */
  question: NonNullable<FeedbackQuestion['question']>;
  /**
   * Compared strictly, so the number 1 and the text '1' are different ids.
   */
  selectedIds: (string | number)[];
  onAlternativePress: (id: string | number) => void;
}

/** What was bad? Any number of alternatives can be chosen. */
export function RenderQuestion({ question, selectedIds, onAlternativePress }: RenderQuestionProps) {
  const { language } = useTranslation();
  return (
    <>
      <ThemeText typography="body__primary--bold">{question.questionText[language]}</ThemeText>
      {question.alternatives.map((alternative) => (
        <AlternativeItem
          key={alternative.alternativeId}
          alternative={alternative}
          checked={selectedIds.includes(alternative.alternativeId)}
          onPress={() => onAlternativePress(alternative.alternativeId)}
        />
      ))}
    </>
  );
}

interface AlternativeItemProps {
  alternative: FeedbackAlternative;
  checked: boolean;
  onPress: () => void;
}

function AlternativeItem({ alternative, checked, onPress }: AlternativeItemProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { default: resting, active, outline } = useThemeContext().theme.color.interactive[2];
  const { a11yHints } = FeedbackTexts.alternatives;
  // Without a text in this language the item stays empty; otherwise the hint would begin with the
  // word undefined.
  const text = alternative.alternativeText[language] ?? '';
  // As with the opinions, the unchecked border has the background's own colour, so checking
  // changes colours and not the size.
  const surface = checked ? active : resting;
  return (
    <PressableOpacity
      {...accessibilityProps({
        isGrouped: true,
        role: 'checkbox',
        state: { checked },
        label: text,
        hint: `${text} ${t(checked ? a11yHints.checked : a11yHints.unchecked)}`,
      })}
      onPress={onPress}
      style={[
        styles.alternative,
        { backgroundColor: surface.background, borderColor: (checked ? outline : surface).background },
      ]}
    >
      <ThemeText color={surface}>{text}</ThemeText>
    </PressableOpacity>
  );
}

/**
 * Each item is only as wide as its text instead of filling the row.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  alternative: {
    alignSelf: 'flex-start',
    padding: spacing.medium,
    borderWidth: border.width.medium,
    borderRadius: border.radius.regular,
  },
}));
