/*
 * Draws the button component in its modes, colours, sizes and states, with and without icons.
 * Tables of examples hold what differs from button to button; drawButtons turns a table into
 * buttons and lays shared props beneath each example's own. drawBlock builds on it for columns of
 * expanded buttons. Surface colour and press handler are set in drawButtons alone, so the tables
 * stay free of theme and behaviour.
 */
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Add, Delete } from '@/ui/theme/icons/actions';
import { presser } from './presser';

/** A secondary or tertiary button gets its surface when it is drawn. */
type Example = Omit<ButtonProps, 'mode' | 'backgroundColor'> & Pick<ButtonProps, 'mode'>;

/**
 * No entry names a mode or a colour, so whatever a block shares reaches all of them.
 */
const states: Example[] = [
  { text: 'Default' },
  { text: 'Active', active: true },
  { text: 'Disabled', disabled: true },
];

/**
 * Here the mode belongs to the entry. Those labelled primary leave it out, and since no mode is
 * shared with this table, the button receives undefined and falls back to its own default.
 */
const modes: Example[] = [
  { text: 'Primary' },
  { text: 'Primary - active', active: true },
  { text: 'Primary - disabled', disabled: true },
  { text: 'Secondary', mode: 'secondary' },
  { text: 'Secondary - active', mode: 'secondary', active: true },
  { text: 'Tertiary', mode: 'tertiary' },
  { text: 'Tertiary - disabled', mode: 'tertiary', disabled: true },
];

/**
 * The icons are shared between examples. Where one needs a notification colour it is spread into a
 * new object, so the shared one stays without it.
 */
const add = { svg: Add };
const remove = { svg: Delete };

export function ButtonExamples() {
  const styles = useStyles();
  const { color } = useThemeContext().theme;
  const { interactive } = color;

  // Order matters: an example overrides the shared props, and mode, surface and handler come last
  // so that neither can replace them. With shared { type: 'small' } and the example { text:
  // 'Secondary', mode: 'secondary' }, the result is a small secondary button. The cast only picks
  // one branch of the button's prop union for the type checker; at run time the mode can also be
  // tertiary or undefined.
  const drawButtons = (examples: Example[], shared: Partial<Example> = {}) =>
    examples.map((example, index) => (
      <Button
        key={index}
        {...shared}
        {...example}
        mode={(example.mode ?? shared.mode) as 'secondary'}
        backgroundColor={color.background.neutral[0]}
        onPress={presser}
      />
    ));
  // Shared props follow expanded, so a block could turn it off. drawBlock({ mode: 'tertiary' })
  // gives three full-width tertiary buttons: default, active and disabled.
  const drawBlock = (shared: Partial<Example>, examples = states) => (
    <View style={styles.column}>{drawButtons(examples, { expanded: true, ...shared })}</View>
  );

  // The block for interactive/1 swaps only the first label: slice(1) keeps the active and disabled
  // entries of the common table. In the last row, buttons that have an icon and no text carry an
  // accessibilityLabel instead, as a screen reader would otherwise have no words for them.
  return (
    <>
      <Heading text="Primary - block - interactive/0" />
      {drawBlock({ interactiveColor: interactive[0] })}
      <Heading text="Primary - block - interactive/1" />
      {drawBlock({ interactiveColor: interactive[1] }, [{ text: 'Default - block' }, ...states.slice(1)])}
      <Heading text="Primary - block - interactive/2" />
      {drawBlock({ interactiveColor: interactive[2] })}
      <Heading text="Primary - block - interactive/destructive" />
      {drawBlock({ interactiveColor: interactive.destructive })}
      <Heading text="Secondary - block" />
      {drawBlock({ mode: 'secondary' })}
      <Heading text="tertiary - block" />
      {drawBlock({ mode: 'tertiary' })}
      <Heading text="Medium button examples (interactive_0)" />
      <View style={styles.row}>{drawButtons(modes)}</View>
      <Heading text="Pill button examples (interactive_0)" />
      <View style={styles.row}>{drawButtons(modes, { type: 'small' })}</View>
      <Heading text="With icons examples (interactive_0)" />
      <View style={styles.column}>
        {drawButtons(
          [
            { text: 'Example', leftIcon: add },
            {
              text: 'Example',
              rightIcon: { ...remove, notificationColor: interactive[0].default },
            },
            { text: 'Example', disabled: true, leftIcon: add, rightIcon: remove },
            { text: 'Loading button', loading: true },
          ],
          { expanded: true },
        )}
      </View>
      <View style={[styles.row, styles.below]}>
        {drawButtons([
          { text: 'Example', leftIcon: { ...add, notificationColor: color.status.valid.primary } },
          { text: 'Example', active: true, rightIcon: remove },
          { text: 'Example', mode: 'secondary', active: true, rightIcon: remove },
          { text: 'Example', mode: 'tertiary', active: true, rightIcon: remove },
          { text: 'Example', active: true, rightIcon: remove },
          { accessibilityLabel: 'Add', leftIcon: add },
          { accessibilityLabel: 'Delete', mode: 'secondary', rightIcon: remove },
          { accessibilityLabel: 'Delete', mode: 'tertiary', rightIcon: remove },
          { text: 'Example', type: 'small', leftIcon: add },
          { text: 'Example', type: 'small', mode: 'secondary', rightIcon: remove },
          { text: 'Example', type: 'small', mode: 'tertiary', rightIcon: remove },
        ])}
      </View>
    </>
  );
}

function Heading({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <ThemeText typography="heading__paragraph" style={styles.heading}>
      {text}
    </ThemeText>
  );
}

/**
 * Rows wrap when the buttons do not fit the width, and flex-start keeps each button at its own
 * height instead of stretching it to the tallest in its line. The style named below is laid over
 * row and adds only a top margin.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { marginTop: spacing.xLarge, marginBottom: spacing.medium },
  column: { gap: spacing.small },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: spacing.small },
  below: { marginTop: spacing.small },
}));
