/*
 * Shows theme icons in several colours and sizes, the same with notification dots, and the
 * transport icon boxes. Two tables outside the components describe the looks; IconSection draws
 * the first directly and leaves the second to IconsWithDots, which it places twice, without and
 * with a ring around the dot. The transport row follows the Mode enum, so a new mode appears there
 * by itself.
 */
import { View } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Feedback } from '@/ui/theme/icons/actions';
import { Check } from '@/ui/theme/icons/status';
import { Ticket } from '@/ui/theme/icons/ticketing';
import { ThemeIcon, type ThemeIconProps } from '@/ui/theme/ThemeIcon';

/**
 * An entry that leaves out colour or size passes nothing for it, so the icon's own default
 * applies. The position is the key, which lets the same svg occur repeatedly.
 */
const icons: ThemeIconProps[] = [
  { svg: Check },
  { svg: Check, color: 'info' },
  { svg: Check, color: 'warning' },
  { svg: Ticket, color: 'disabled', size: 'xSmall' },
  { svg: Ticket, color: 'info', size: 'small' },
  { svg: Ticket, color: 'error' },
  { svg: Ticket, size: 'large' },
];

/**
 * The const assertion keeps each dot as a literal, which is what lets it index color.status with
 * type checking. The dot is also the React key, so two entries must not share one.
 */
const iconsWithDots = [
  { size: 'xSmall', dot: 'valid' },
  { size: 'small', dot: 'warning' },
  { color: 'error', dot: 'info' },
  { color: 'disabled', size: 'large', dot: 'error' },
] as const;

export function IconSection() {
  const styles = useStyles();
  // The bus with a subMode stands outside the mapped list, so it cannot clash with the keys, which
  // are the Mode values.
  return (
    <Section>
      <HeaderSectionItem text="Icons" />
      <GenericSectionItem>
        <View style={styles.rows}>
          <View style={styles.row}>
            {icons.map((icon, index) => (
              <ThemeIcon key={index} {...icon} />
            ))}
          </View>
          <View style={styles.row}>
            <ThemeText>With notification indicators:</ThemeText>
            <IconsWithDots />
          </View>
          <View style={styles.row}>
            <ThemeText>And notification spacing:</ThemeText>
            <IconsWithDots hasRings />
          </View>
          <View style={[styles.row, styles.transport]}>
            <TransportationIconBox mode="bus" subMode="localBus" />
            {Object.values(Mode).map((mode) => (
              <TransportationIconBox key={mode} mode={mode} />
            ))}
          </View>
        </View>
      </GenericSectionItem>
    </Section>
  );
}

/**
 * The dot is split off because it is a key into the status colours and not a prop of the icon. The
 * first entry thus becomes an xSmall icon whose notification has the primary colour of valid.
 * Without rings the notification's backgroundColor is undefined; with them it is the neutral 0
 * surface.
 */
function IconsWithDots({ hasRings = false }) {
  const { color } = useThemeContext().theme;
  return iconsWithDots.map(({ dot, ...look }) => (
    <ThemeIcon
      key={dot}
      svg={Feedback}
      {...look}
      notification={{
        color: color.status[dot].primary,
        backgroundColor: hasRings ? color.background.neutral[0] : undefined,
      }}
    />
  ));
}

/**
 * In a style array the later entry wins, so transport narrows the gap of row and keeps the rest.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  rows: { flex: 1, gap: spacing.medium },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.medium },
  transport: { gap: spacing.xSmall },
}));
