import type { ReactElement } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

/** Two facts of a vehicle or station, one above the other. */
export function MobilityStats({ first, second }: { first: ReactElement; second: ReactElement }) {
  const styles = useStyles();
  return (
    <View style={styles.stats}>
      <View style={styles.box}>{first}</View>
      <View style={styles.box}>{second}</View>
    </View>
  );
}

interface MobilityStatProps {
  svg?: Drawing;
  primaryStat: string | number;
  secondaryStat?: string;
  style?: StyleProp<ViewStyle>;
  secondaryStatStyle?: StyleProp<TextStyle>;
}

export function MobilityStat({
  svg,
  primaryStat,
  secondaryStat,
  style,
  secondaryStatStyle,
}: MobilityStatProps) {
  const styles = useStyles();
  return (
    <View style={[styles.stat, style]}>
      <StatWithIcon svg={svg} text={String(primaryStat)} style={!secondaryStat && styles.wrapping} />
      {secondaryStat ? (
        <ThemeText
          typography="body__secondary"
          color="secondary"
          style={[styles.wrapping, secondaryStatStyle]}
        >
          {secondaryStat}
        </ThemeText>
      ) : null}
    </View>
  );
}

interface StatWithIconProps {
  svg?: Drawing;
  text: string;
  style?: StyleProp<ViewStyle>;
}

export function StatWithIcon({ svg, text, style }: StatWithIconProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      {svg ? <ThemeIcon svg={svg} color="secondary" style={styles.icon} /> : null}
      <ThemeText typography="body__secondary--bold" color="secondary" style={styles.wrapping}>
        {text}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  stats: { flexGrow: 1, flexShrink: 1, gap: spacing.small },
  box: { backgroundColor: color.background.neutral[0].background, borderRadius: border.radius.regular },
  stat: { flexDirection: 'row', alignItems: 'center', gap: spacing.xSmall },
  wrapping: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spacing.small },
}));
