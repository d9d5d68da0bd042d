/*
 * Draws a heading and a column of pressable rows, shared by the harbor, zone and venue results.
 * Callers hand over finished texts, icons and press handlers, and the rows appear in the order
 * given. An empty array leaves the heading on its own, so a message for no results is up to the
 * caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

interface ResultRow {
  /**
   * Used as the React key, so it must be unique within the list.
   */
  id: string;
  icon: ReactNode;
  name: string;
  /**
   * Without it, or with an empty string, the second line is left out rather than drawn blank.
   */
  details?: string;
  /** At the end of the row. */
  mark?: ReactNode;
  /**
   * Becomes the label of the whole grouped row, so what details or mark show has to be in this
   * text too if it is to be heard.
   */
  spoken: string;
  onPress: () => void;
  testID: string;
}

interface ResultListProps {
  heading: string;
  rows: ResultRow[];
  /** What a press does, for the screen reader. */
  hint: string;
}

/** Places to choose from. */
export function ResultList({ heading, rows, hint }: ResultListProps) {
  const styles = useStyles();
  return (
    <View>
      <ThemeText
        typography="body__secondary"
        color="secondary"
        {...accessibilityProps({ role: 'header' })}
        style={styles.heading}
      >
        {heading}
      </ThemeText>
      {rows.map(({ id, icon, name, details, mark, spoken, onPress, testID }) => (
        <PressableOpacity
          key={id}
          {...accessibilityProps({
            isGrouped: true,
            role: 'button',
            label: spoken + screenReaderPause,
            hint,
          })}
          onPress={onPress}
          hitSlop={insets.symmetric(8, 1)}
          style={styles.row}
          testID={testID}
        >
          <View style={styles.icons}>{icon}</View>
          <View style={styles.texts}>
            <ThemeText typography="body__primary--bold">{name}</ThemeText>
            {details ? <ThemeText typography="body__secondary">{details}</ThemeText> : null}
          </View>
          {mark}
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The minimum width gives narrow icons the same space, so the names line up below each other. The
 * texts take up the remaining width, which pushes the mark to the end of the row.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { padding: spacing.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium, padding: spacing.medium },
  icons: { minWidth: 20, alignItems: 'center', gap: spacing.xSmall },
  texts: { flex: 1 },
}));
