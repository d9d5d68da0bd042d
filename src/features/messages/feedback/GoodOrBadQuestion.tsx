/*
 * Shows the opening question with its two answers, good and bad, as a radio group. It keeps no
 * state: the opinion comes from above, and a press is reported back as the new opinion. The parent
 * then renders again with it, which marks the button and decides what follows below.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { getRadioA11y } from '@/ui/components/getRadioA11y';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { FeedbackTexts } from '../FeedbackTexts';
import { type FeedbackQuestion, Opinions } from './types';

interface GoodOrBadQuestionProps {
  question: FeedbackQuestion;
  opinion: Opinions;
  onOpinionChange: (opinion: Opinions) => void;
}

export function GoodOrBadQuestion({ question, opinion, onOpinionChange }: GoodOrBadQuestionProps) {
  const { language } = useTranslation();
  const styles = useStyles();
  // Pressing the chosen answer again takes it back: Good pressed while Good is chosen gives
  // NotClickedYet, and the submit button of the survey goes away.
  const toggle = (pressed: Opinions) =>
    onOpinionChange(pressed === opinion ? Opinions.NotClickedYet : pressed);
  return (
    <>
      <ThemeText typography="heading__component" style={styles.centred}>
        {question.introText[language]}
      </ThemeText>
      <View
        style={styles.opinions}
        {...accessibilityProps({ role: 'radiogroup', label: question.introText[language] })}
      >
        <GoodOrBadButton opinion={Opinions.Good} selected={opinion === Opinions.Good} onPress={toggle} />
        <GoodOrBadButton opinion={Opinions.Bad} selected={opinion === Opinions.Bad} onPress={toggle} />
      </View>
    </>
  );
}

interface GoodOrBadButtonProps {
  /**
   * NotClickedYet is left out, as it is the absence of a choice and has no button.
   */
  opinion: Opinions.Good | Opinions.Bad;
  selected: boolean;
  onPress: (opinion: Opinions) => void;
}

function GoodOrBadButton({ opinion, selected, onPress }: GoodOrBadButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Renamed because default is a reserved word and cannot be a variable.
  const { default: resting, active, outline } = useThemeContext().theme.color.interactive[2];
  const { alternatives, goodOrBadTexts } = FeedbackTexts;
  const isGood = opinion === Opinions.Good;
  const label = t(isGood ? goodOrBadTexts.good : goodOrBadTexts.bad);
  // The hint tells the present state in words, for those who cannot see the colours.
  const hint = t(selected ? alternatives.a11yHints.checked : alternatives.a11yHints.unchecked);
  // Background and text take the same surface, so they stay a matching pair. The border has the
  // outline colour only when selected; otherwise it blends into the background but keeps its
  // width, so the button does not change size when pressed.
  const surface = selected ? active : resting;
  return (
    <PressableOpacity
      {...getRadioA11y(label, selected, t, false, hint)}
      onPress={() => onPress(opinion)}
      style={[
        styles.opinion,
        { backgroundColor: surface.background, borderColor: (selected ? outline : surface).background },
      ]}
    >
      <ThemeText color={surface} typography={selected ? 'body__primary--bold' : 'body__primary'}>
        {label}
      </ThemeText>
      <ThemeText typography="body__primary--jumbo">{isGood ? '🙌' : '👎'}</ThemeText>
    </PressableOpacity>
  );
}

/**
 * Both answers have flex 1 and share the row equally, however long their labels are.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  centred: { textAlign: 'center' },
  opinions: { flexDirection: 'row', gap: spacing.medium },
  opinion: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.small,
    padding: spacing.medium,
    borderWidth: border.width.medium,
    borderRadius: border.radius.regular,
  },
}));
