import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Path, Svg } from '@/platform/svg';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { CARNET_DIVIDER, calculateCarnetData } from './carnetData';

interface CarnetFooterProps {
  /** Whether one of the journeys is under way. */
  active: boolean;
  maximumNumberOfAccesses: number;
  numberOfUsedAccesses: number;
}

/** How many journeys are left, in words and dots. */
export function CarnetFooter({ active, maximumNumberOfAccesses, numberOfUsedAccesses }: CarnetFooterProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { accessesRemaining, badges, unused, used } = calculateCarnetData(
    active,
    maximumNumberOfAccesses,
    numberOfUsedAccesses,
  );
  const text = t(FareContractTexts.carnet.numberOfUsedAccessesRemaining(accessesRemaining));
  return (
    <View style={styles.footer} {...accessibilityProps({ isGrouped: true, label: text })}>
      <ThemeText typography="body__secondary">{text}</ThemeText>
      <View style={styles.dots}>
        {repeat(badges, (key) => (
          <MultiCarnet key={key} />
        ))}
        {repeat(unused, (key) => (
          <View key={key} style={[styles.dot, styles.filled]} />
        ))}
        {active ? (
          <View style={[styles.dot, styles.running]}>
            <View style={[styles.half, styles.filled]} />
          </View>
        ) : null}
        {repeat(used, (key) => (
          <View key={key} style={styles.dot} />
        ))}
      </View>
    </View>
  );
}

const repeat = <Item,>(count: number, draw: (key: number) => Item) =>
  Array.from({ length: count }, (_, index) => draw(index));

/** Stands for ten more journeys. */
function MultiCarnet() {
  const styles = useStyles();
  const { theme } = useThemeContext();
  return (
    <View style={styles.badge}>
      <View style={styles.pair}>
        <View style={[styles.dot, styles.filled]} />
        <View style={[styles.dot, styles.filled, styles.behind]} />
      </View>
      <Svg width={6} height={5}>
        <Path d="M0 5 3 0l3 5z" fill={theme.color.background.neutral[1].background} />
      </Svg>
      <View style={styles.count}>
        <ThemeText typography="body__tertiary">{CARNET_DIVIDER}</ThemeText>
      </View>
    </View>
  );
}

const DOT = 16;

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  footer: { flexGrow: 1, gap: spacing.medium },
  dots: { flexDirection: 'row', justifyContent: 'space-between' },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: color.foreground.dynamic.secondary,
    overflow: 'hidden',
  },
  filled: { backgroundColor: color.foreground.dynamic.secondary },
  running: { backgroundColor: color.background.neutral[0].background },
  half: { width: '50%', height: '100%' },
  badge: { alignItems: 'center' },
  pair: { flexDirection: 'row', marginBottom: spacing.xSmall },
  behind: { marginLeft: -DOT / 2, opacity: 0.8 },
  count: {
    borderRadius: 3,
    paddingHorizontal: spacing.xSmall,
    backgroundColor: color.background.neutral[1].background,
  },
}));
