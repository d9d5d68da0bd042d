/*
 * Draws a coloured bar over the full height of its container, with optional marks at the top, near
 * the first row's middle and at the bottom. It is positioned absolutely and takes no room itself;
 * useLabelWidth places it just right of the labels, in the column that TripRow leaves empty.
 */
import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';
import { useLabelWidth } from './useLabelWidth';

interface TripLegDecorationProps {
  color: string;
  hasStart?: boolean;
  hasCenter?: boolean;
  hasEnd?: boolean;
}

/** The line along the rows that stand in the same container, with a mark for each stop. */
export function TripLegDecoration({ color, hasStart, hasCenter, hasEnd }: TripLegDecorationProps) {
  const styles = useStyles();
  const fill = { backgroundColor: color };
  return (
    <View style={[styles.line, fill, { left: useLabelWidth() }]}>
      {hasStart ? <View style={[styles.mark, fill, styles.start]} /> : null}
      {hasCenter ? <View style={[styles.mark, fill, styles.center]} /> : null}
      {hasEnd ? <View style={[styles.mark, fill, styles.end]} /> : null}
    </View>
  );
}

/**
 * Marks lie inside the bar and begin one bar width to its left, so they stick out beside it.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing, tripLegDetail }) => ({
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    marginLeft: tripLegDetail.decorationContainerWidth / 2,
    width: tripLegDetail.decorationLineWidth,
  },
  mark: {
    position: 'absolute',
    left: -tripLegDetail.decorationLineWidth,
    width: tripLegDetail.decorationLineEndWidth,
    height: tripLegDetail.decorationLineWidth,
  },
  start: { top: 0 },
  center: { top: spacing.large + spacing.small },
  end: { bottom: 0 },
}));
