import { ScrollView, View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type Language, type TranslatedText, useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { daysBetween, formatToLongDateTime } from '@/core/utils/dates';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openExternalUrl } from '@/platform/openUrl';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Time } from '@/ui/theme/icons/time';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { Situation, ValidityPeriod } from '../callTypes';
import { SituationsTexts } from '../SituationsTexts';
import { getMessageTypeForSituation } from './messageTypes';
import { SituationOrNoticeIcon } from './SituationOrNoticeIcon';

/** Ends further away than this are no news to the traveller. */
const FURTHEST_END_DAYS = 365;

/** All that is known of a disruption. */
export function SituationBottomSheet({ situation }: { situation: Situation }) {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const { close, onOpenFocusRef } = useBottomSheetContext();
  const styles = useStyles();

  const summary = getTextForLanguage(situation.summary, language);
  const description = getTextForLanguage(situation.description, language);
  const advice = getTextForLanguage(situation.advice, language);
  const infoLinks = situation.infoLinks?.filter(({ uri }) => uri) ?? [];
  const validityPeriod = getValidityPeriodText(situation.validityPeriod, t, language);

  return (
    <BottomSheetContainer
      title={t(SituationsTexts.bottomSheet.title[getMessageTypeForSituation(situation)])}
      focusTitleOnLoad={false}
    >
      <ScrollView>
        <Section style={styles.section}>
          <GenericSectionItem type="spacious">
            <View style={styles.content}>
              <View
                {...accessibilityProps({
                  isGrouped: true,
                  label: [summary, description, advice].join(screenReaderPause),
                })}
                ref={onOpenFocusRef}
                style={styles.texts}
              >
                <View style={styles.heading}>
                  <SituationOrNoticeIcon situation={situation} />
                  <ThemeText typography="heading__title" style={styles.besideIcon}>
                    {summary || description}
                  </ThemeText>
                </View>
                {summary && description ? <ThemeText>{description}</ThemeText> : null}
                {advice ? <ThemeText>{advice}</ThemeText> : null}
              </View>
              {infoLinks.length > 0 ? (
                <View style={styles.texts}>
                  {infoLinks.map((link, index) => (
                    <InfoLink key={index} {...link} />
                  ))}
                </View>
              ) : null}
              {validityPeriod ? (
                <View style={styles.heading}>
                  <ThemeIcon svg={Time} color="secondary" />
                  <ThemeText typography="body__secondary" color="secondary" style={styles.besideIcon}>
                    {validityPeriod}
                  </ThemeText>
                </View>
              ) : null}
            </View>
          </GenericSectionItem>
        </Section>
      </ScrollView>
      <FullScreenFooter>
        <Button
          text={t(SituationsTexts.bottomSheet.button)}
          onPress={close}
          interactiveColor={theme.color.interactive[0]}
          expanded
          testID="closeButton"
        />
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

function InfoLink({ uri = '', label }: { uri?: string; label?: string }) {
  const { t } = useTranslation();
  return (
    <PressableOpacity
      {...accessibilityProps({ role: 'link' })}
      onPress={() => openExternalUrl(uri).catch(notifyBugsnag)}
      hitSlop={insets.symmetric(6, 0)}
    >
      <ThemeText typography="body__primary--underline" color="secondary">
        {label || t(dictionary.readMore)}
      </ThemeText>
    </PressableOpacity>
  );
}

function getValidityPeriodText(
  { startTime, endTime }: ValidityPeriod = {},
  t: (text: TranslatedText) => string,
  language: Language,
) {
  const { from, to, fromAndTo } = SituationsTexts.bottomSheet.validity;
  const start = startTime && formatToLongDateTime(startTime, language);
  const end =
    endTime && daysBetween(new Date(), endTime) <= FURTHEST_END_DAYS
      ? formatToLongDateTime(endTime, language)
      : undefined;
  if (start) return t(end ? fromAndTo(start, end) : from(start));
  return end && t(to(end));
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  section: { marginHorizontal: spacing.medium, marginBottom: spacing.large },
  content: { flex: 1, gap: spacing.large },
  texts: { gap: spacing.medium },
  heading: { flexDirection: 'row', gap: spacing.small },
  besideIcon: { flex: 1 },
}));
