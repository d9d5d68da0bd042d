import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { fullDateTime } from '@/core/utils/dates';
import { Button } from '@/ui/components/Button';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { ArrowLeft, ArrowRight } from '@/ui/theme/icons/navigation';
import { PaginationTexts } from '../PaginationTexts';

interface PaginatedDetailsHeaderProps {
  /** From 1. */
  page: number;
  totalPages: number;
  onNavigate: (page: number) => void;
  currentDate?: string;
  showPagination?: boolean;
  isTripCancelled?: boolean;
  /** The surface that it stands on. */
  backgroundColor: ContrastColor;
  style?: StyleProp<ViewStyle>;
}

/** When a departure leaves, with the way to those before and after it. */
export function PaginatedDetailsHeader({
  page,
  totalPages,
  onNavigate,
  currentDate,
  showPagination = true,
  isTripCancelled = false,
  backgroundColor,
  style,
}: PaginatedDetailsHeaderProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { previous, next, current } = PaginationTexts;
  const date = currentDate && fullDateTime(currentDate, language);
  return (
    <View style={[styles.header, style]}>
      {showPagination ? (
        <View style={styles.pagination}>
          <Button
            type="small"
            mode="tertiary"
            backgroundColor={backgroundColor}
            text={t(previous.label)}
            leftIcon={{ svg: ArrowLeft }}
            accessibilityHint={t(previous.a11yHint)}
            disabled={page <= 1}
            onPress={() => onNavigate(page - 1)}
            testID="previousTripButton"
          />
          <ThemeText accessibilityLabel={t(current.a11yLabel(page, totalPages))} testID="tripPagination">
            {t(current.label(page, totalPages))}
          </ThemeText>
          <Button
            type="small"
            mode="tertiary"
            backgroundColor={backgroundColor}
            text={t(next.label)}
            rightIcon={{ svg: ArrowRight }}
            accessibilityHint={t(next.a11yHint)}
            disabled={page >= totalPages}
            onPress={() => onNavigate(page + 1)}
            testID="nextTripButton"
          />
        </View>
      ) : null}
      {date ? (
        <ThemeText
          typography={isTripCancelled ? 'body__primary--strike' : 'body__primary'}
          accessibilityLabel={t(PaginationTexts.date.a11yLabel(date))}
          style={styles.date}
          testID="tripStartTime"
        >
          {date}
        </ThemeText>
      ) : null}
      <SectionSeparator />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  header: { gap: spacing.medium },
  pagination: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { textAlign: 'center' },
}));
