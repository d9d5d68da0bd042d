/*
 * Puts the theme's colours on screen as buttons, swatches and segmented controls. The components
 * walk the theme's colour groups with Object.entries, so a colour added to one of those groups
 * shows up without a change here. Swatches first brings differently shaped groups into the one
 * shape that a swatch accepts. The only state is the chosen segment, held above all the segmented
 * controls.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/components/Button';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Swatch, type SwatchProps } from './Swatch';

/**
 * The label is built from the theme's own key, so the colours read "interactive 0" or "interactive
 * destructive". A press shows the value of that colour's default background.
 */
export function InteractiveColorButtons() {
  const styles = useStyles();
  const { interactive } = useThemeContext().theme.color;
  return (
    <View style={styles.gaps}>
      {Object.entries(interactive).map(([key, interactiveColor]) => (
        <Button
          key={key}
          expanded
          text={`interactive ${key}`}
          interactiveColor={interactiveColor}
          onPress={() => showAlert(interactiveColor.default.background)}
        />
      ))}
    </View>
  );
}

/** All colours that something is written on, and those that it is written in. */
export function Swatches() {
  const { background, transport, status, foreground } = useThemeContext().theme.color;
  // A dynamic text colour is a bare value with no foreground of its own. It becomes the swatch's
  // background, and this supplies the colour to write on it.
  const textOn = { primary: background.neutral[0].background };
  // The prefix goes into the visible name only. Neutral and accent may both have the key 0, but
  // each call returns a separate array, so the keys do not collide within the same View.
  const drawSwatches = (colors: Record<string, SwatchProps['color']>, prefix = '') =>
    Object.entries(colors).map(([key, color]) => <Swatch key={key} color={color} name={prefix + key} />);
  // Flattens pairs to one of their halves: { valid: { primary: a, secondary: b } } with 'primary'
  // becomes { valid: a }, which is the record that drawSwatches takes.
  const pick = (
    pairs: Record<string, Record<'primary' | 'secondary', SwatchProps['color']>>,
    part: 'primary' | 'secondary',
  ) => Object.fromEntries(Object.entries(pairs).map(([key, pair]) => [key, pair[part]]));
  return (
    <>
      <View>
        {drawSwatches(background.neutral, 'background neutral ')}
        {drawSwatches(background.accent, 'background accent ')}
      </View>
      <View>{drawSwatches(pick(transport, 'primary'))}</View>
      <View>{drawSwatches(pick(transport, 'secondary'))}</View>
      <View>{drawSwatches(pick(status, 'primary'))}</View>
      <View>
        <ThemeText>Text colors:</ThemeText>
        {Object.entries(foreground.dynamic).map(([key, color]) => (
          <Swatch key={key} color={{ background: color, foreground: textOn }} name={key} />
        ))}
      </View>
    </>
  );
}

/** All controls show the same choice. */
export function SegmentedControls() {
  const styles = useStyles();
  const { interactive } = useThemeContext().theme.color;
  const [activeIndex, setActiveIndex] = useState(0);
  // One options array serves all the controls. Pressing "Option 2" in any of them stores index 1,
  // and the others move along because they read the same activeIndex.
  const options = ['Option 1', 'Option 2', 'Option 3'].map((text, index) => ({
    text,
    subtext: index === 2 ? 'Subtext' : undefined,
    onPress: () => setActiveIndex(index),
  }));
  return (
    <View style={styles.gaps}>
      <ThemeText>Segmented controls:</ThemeText>
      {Object.entries(interactive).map(([key, color]) => (
        <RadioSegments key={key} color={color} activeIndex={activeIndex} options={options} />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ gaps: { gap: spacing.small } }));
