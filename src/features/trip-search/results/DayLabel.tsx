/*
 * Puts a heading with the day above a trip, unless the trip before it departs on the same day. The
 * wording depends on the current time as well as on the departure, which is why it is read through
 * `useClockReading`.
 */
import { type Language, type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { daysBetween, formatToSimpleDate, isSameDay } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

interface DayLabelProps {
  departureTime: string;
  /**
   * Left out for the first trip, which therefore gets a label in any case.
   */
  previousDepartureTime?: string;
}

/** Stands above the first trip of each day. */
export function DayLabel({ departureTime, previousDepartureTime }: DayLabelProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const text = useClockReading(() => getDayText(departureTime, t, language));
  // Comes after the hooks, which have to run in each render even when nothing is shown.
  if (previousDepartureTime && isSameDay(previousDepartureTime, departureTime)) return null;
  return (
    <ThemeText
      typography="body__secondary"
      color="secondary"
      style={styles.label}
      {...accessibilityProps({ role: 'header' })}
    >
      {text}
    </ThemeText>
  );
}

function getDayText(departureTime: string, t: (text: TranslatedText) => string, language: Language) {
  const date = formatToSimpleDate(departureTime, language);
  const { today, tomorrow, dayAfterTomorrow } = TripSearchTexts.results.dayHeader;
  // The number of days is the index: 0 is today, 1 tomorrow, 2 the day after. For 3 or a negative
  // number there is no entry, and the plain date is used.
  const createText = [today, tomorrow, dayAfterTomorrow][daysBetween(new Date(), departureTime)];
  return createText ? t(createText(date)) : date;
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  label: { marginTop: spacing.medium, marginBottom: spacing.xSmall },
}));
