import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { StyleSheet } from '@/ui/theme';
import { useLabelWidth } from './useLabelWidth';

type TripRowProps = PropsWithChildren<{
  /** To the left of the line: a time or an icon. */
  rowLabel?: ReactNode;
  alignChildren?: 'flex-start' | 'center' | 'flex-end';
  onPress?: () => void;
  /** False lets the screen reader reach the elements in the row. */
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** For a button that shows and hides what follows it. */
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** One row beside the line of a leg or journey. */
export function TripRow({
  rowLabel,
  alignChildren = 'center',
  onPress,
  accessible = true,
  accessibilityLabel,
  accessibilityHint,
  isExpanded,
  style,
  testID,
  children,
}: TripRowProps) {
  const styles = useStyles();
  const labelWidth = useLabelWidth();
  const rowProps = {
    ...accessibilityProps({
      isGrouped: accessible,
      role: onPress && 'button',
      label: accessibilityLabel,
      hint: accessibilityHint,
      state: isExpanded === undefined ? undefined : { expanded: isExpanded },
    }),
    style: [styles.row, { alignItems: alignChildren }, style],
    testID,
  };
  const columns = (
    <>
      <View style={[styles.label, { width: labelWidth }]}>{rowLabel}</View>
      <View style={styles.line} />
      <View style={styles.content}>{children}</View>
    </>
  );
  return onPress ? (
    <PressableOpacity {...rowProps} onPress={onPress}>
      {columns}
    </PressableOpacity>
  ) : (
    <View {...rowProps}>{columns}</View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing, tripLegDetail }) => ({
  row: { flexDirection: 'row', paddingVertical: spacing.small, paddingRight: spacing.medium },
  label: { alignItems: 'flex-end' },
  line: { width: tripLegDetail.decorationContainerWidth },
  content: { flex: 1, marginLeft: spacing.small },
}));
