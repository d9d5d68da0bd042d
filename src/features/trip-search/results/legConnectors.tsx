import { View } from 'react-native';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';

/** Lines run at half the height of the boxes that they connect. */
function useConnectorSizes() {
  const { icon, spacing } = useThemeContext().theme;
  const fontScale = useFontScale();
  return {
    band: { height: icon.size.normal * fontScale + 2 * spacing.small },
    line: { height: (spacing.xSmall / 2) * fontScale },
  };
}

/** Between two legs. */
export function LegDash() {
  const styles = useStyles();
  const { band, line } = useConnectorSizes();
  return (
    <View style={[styles.band, band]}>
      <View style={[styles.line, styles.dash, styles.firstDash, line]} />
      <View style={[styles.line, styles.dash, styles.secondDash, line]} />
    </View>
  );
}

/** From the last leg to the destination: as long as given, or as long as there is room. */
export function ConnectingLine({ width }: { width?: number }) {
  const styles = useStyles();
  const { band, line } = useConnectorSizes();
  return (
    <View style={[styles.band, band, width === undefined ? styles.wide : { width }]}>
      <View style={[styles.line, styles.wide, line]} />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  band: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  line: { backgroundColor: color.background.neutral[3].background },
  dash: { width: 5, borderRadius: 5 },
  firstDash: { marginLeft: spacing.xSmall, marginRight: 2 },
  secondDash: { marginRight: spacing.xSmall },
}));
