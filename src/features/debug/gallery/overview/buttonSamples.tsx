/*
 * Shows the buttons of the app in their forms and looks. A form says what is in a button and which
 * state it is in, a look says how it is painted, and `drawForms` crosses one look with all forms.
 * The samples that do not fit this grid, such as expanded buttons and tiles, are written out one
 * by one.
 */
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/components/Button';
import { ClickableCopy } from '@/ui/components/ClickableCopy';
import { ThemeText } from '@/ui/components/ThemeText';
import { TileWithButton } from '@/ui/components/TileWithButton';
import { StyleSheet } from '@/ui/theme';
import { Add } from '@/ui/theme/icons/actions';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import type { SampleGroup } from './SampleGroup';

/**
 * The props that a look may set. None of the forms below sets any of them, so the two never
 * compete.
 */
type Looks = Pick<ButtonProps, 'mode' | 'type' | 'interactiveColor' | 'backgroundColor'>;

/**
 * The fourth form has no text, so it carries an `accessibilityLabel` for screen readers to say.
 */
const forms: ButtonProps[] = [
  { text: 'Buy ticket' },
  { text: 'Add', leftIcon: { svg: Add } },
  { text: 'Next', rightIcon: { svg: ArrowRight } },
  { leftIcon: { svg: Add }, accessibilityLabel: 'Add' },
  { text: 'Chosen', active: true },
  { text: 'Waiting', loading: true },
  { text: 'Disabled', disabled: true },
];

/**
 * Draws one row with all seven forms in the given look. The look is spread last and would win if a
 * form had the same prop. The cast to `object` keeps the type checker from comparing the look with
 * the props of `Button`, so a combination that `Button` does not allow would go unnoticed here.
 * The index can be the key because the list never changes.
 */
const drawForms = (looks: Looks) => (
  <View style={styles.row}>
    {forms.map((form, index) => (
      <Button key={index} {...form} {...(looks as object)} />
    ))}
  </View>
);

export const buttonSamples: SampleGroup = {
  title: 'Buttons',
  // Six looks with seven forms each give 42 buttons before the special cases.
  samples: ({ color }) => {
    // The same surface that `AllComponents` has behind the page, so the secondary and tertiary
    // buttons are told the colour they really stand on.
    const backgroundColor = color.background.neutral[1];
    // "Colours" goes through whatever `color.interactive` holds, so a colour added to the theme
    // appears without a change here. Its value is an array, which is why each row in it needs a
    // key.
    return {
      Primary: drawForms({}),
      Secondary: drawForms({ mode: 'secondary', backgroundColor }),
      Tertiary: drawForms({ mode: 'tertiary', backgroundColor }),
      'Small, primary': drawForms({ type: 'small' }),
      'Small, secondary': drawForms({ type: 'small', mode: 'secondary', backgroundColor }),
      'Small, tertiary': drawForms({ type: 'small', mode: 'tertiary', backgroundColor }),
      Expanded: (
        <>
          <Button expanded text="Buy ticket" rightIcon={{ svg: ArrowRight }} />
          <Button
            expanded
            text="Find the fastest journey from here to the ferry in Nordvåg"
            leftIcon={{ svg: Add }}
            rightIcon={{ svg: ArrowRight }}
          />
          <Button expanded text="Waiting" loading />
          <Button
            expanded
            mode="secondary"
            backgroundColor={backgroundColor}
            text="Add a favourite"
            leftIcon={{ svg: Add }}
          />
          <Button
            expanded
            text="Delete my profile"
            interactiveColor={color.interactive.destructive}
            hasShadow
          />
        </>
      ),
      Colours: Object.entries(color.interactive).map(([name, interactiveColor]) => (
        <View key={name} style={styles.row}>
          <Button text={`Colour ${name}`} interactiveColor={interactiveColor} />
          <Button text="Chosen" active interactiveColor={interactiveColor} />
        </View>
      )),
      TileWithButton: (
        <View style={styles.row}>
          {(['compact', 'spacious'] as const).map((mode) => (
            <TileWithButton
              key={mode}
              mode={mode}
              interactiveColor={color.interactive[2]}
              onPress={() => undefined}
              accessibilityLabel="Single ticket, adult. Buy again"
              buttonText="Buy again"
              buttonSvg={ArrowRight}
            >
              <ThemeText typography="body__primary--bold">Single ticket</ThemeText>
              <ThemeText typography="body__secondary">1 adult</ThemeText>
            </TileWithButton>
          ))}
        </View>
      ),
      ClickableCopy: (
        <ClickableCopy copyContent="1234 5678" successElement={<ThemeText>Copied</ThemeText>}>
          <ThemeText typography="body__primary--underline">Order 1234 5678</ThemeText>
        </ClickableCopy>
      ),
    };
  },
};

/**
 * Does not depend on the theme, so it is made once and `drawForms` can use it outside a component.
 * The rows wrap, as seven buttons seldom fit on a narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 12 },
});
