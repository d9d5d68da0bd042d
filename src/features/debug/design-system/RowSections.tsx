/*
 * Shows the section rows other than text inputs: generic, toggle, radio, location, button and link
 * rows, each group in a section of its own. The groups are independent, and only ChoiceRows holds
 * state, a single flag that its radio rows share. Handlers do nothing or raise an alert, so no row
 * leads anywhere.
 */
import { useState } from 'react';
import { ButtonSectionItem } from '@/ui/components/sections/ButtonSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { RadioSectionItem } from '@/ui/components/sections/RadioSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { Delete, Edit } from '@/ui/theme/icons/actions';
import { Bus } from '@/ui/theme/icons/transportation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { presser } from './presser';

/**
 * Shared with the input samples, to show how a row copes with text that needs several lines. It
 * also serves as a React key in both places, so it must differ from the short placeholders beside
 * it.
 */
export const LONG_PLACEHOLDER = 'My very long placeholder over here. Yes over multiple lines';

const noop = () => undefined;

export function GenericRows() {
  // The theme is needed for the last row only. That row sits on an interactive colour, so its text
  // colour is set explicitly to the light foreground.
  const { color } = useThemeContext().theme;
  return (
    <Section>
      <GenericSectionItem>
        <ThemeText>Generic section item</ThemeText>
      </GenericSectionItem>
      <GenericSectionItem transparent>
        <ThemeText>Transparent generic section item</ThemeText>
      </GenericSectionItem>
      <GenericSectionItem active>
        <ThemeText>Active generic section item</ThemeText>
      </GenericSectionItem>
      <GenericSectionItem active transparent>
        <ThemeText>Active transparent generic section item</ThemeText>
      </GenericSectionItem>
      <GenericSectionItem interactiveColor={color.interactive[0]}>
        <ThemeText color={color.foreground.light.primary}>
          Generic section item with interactiveColor
        </ThemeText>
      </GenericSectionItem>
    </Section>
  );
}

/** All radio rows show the same choice. */
export function ChoiceRows() {
  const [isSelected, setIsSelected] = useState(false);
  // Each press flips the flag, so a second press on a selected row clears it again: false, true,
  // false. As the rows receive this same object, they change together.
  const choice = { selected: isSelected, onPress: () => setIsSelected(!isSelected) };
  // Carries its own handler, separate from the row's: the delete action raises the alert, while
  // the row's onPress flips the choice. The toggle row gets neither, so it is not tied to the
  // flag.
  const rightAction = { icon: Delete, accessibilityLabel: 'Delete', onPress: presser };
  return (
    <Section>
      <ToggleSectionItem text="Some short text" leftImage={<ThemeIcon svg={Bus} />} />
      <RadioSectionItem {...choice} text="Some short text and interactive color" />
      <RadioSectionItem
        {...choice}
        text="Some very long text over here which goes over multiple lines"
        subtext="With a subtext and icon, no interactive color"
        leftIcon={Bus}
      />
      <RadioSectionItem {...choice} text="With right action" rightAction={rightAction} />
      <RadioSectionItem {...choice} text="With right action" rightAction={rightAction} />
    </Section>
  );
}

/**
 * The callback does nothing, so a press opens no location search and the placeholder stays.
 */
export const LocationRows = () => (
  <Section>
    {[LONG_PLACEHOLDER, 'Short'].map((placeholder) => (
      <LocationInputSectionItem key={placeholder} label="Label" placeholder={placeholder} onPress={noop} />
    ))}
  </Section>
);

export function LinkRows() {
  const { color } = useThemeContext().theme;
  // A React element is an immutable description, so the same one can be placed in several rows.
  const edit = <ThemeIcon svg={Edit} />;
  // The error colour of this icon is all that marks a link as dangerous here; the row itself gets
  // no special prop for it.
  const remove = <ThemeIcon svg={Delete} color="error" />;
  // Disabled rows get no handler. Those that show a colour, a label or the active state leave it
  // out too, since only their look is on display.
  return (
    <Section>
      <ButtonSectionItem
        label="Label"
        placeholder={LONG_PLACEHOLDER}
        icon="arrow-left"
        accessibilityRole="button"
        onPress={noop}
      />
      <LinkSectionItem text="Disabled link" disabled icon={edit} />
      <LinkSectionItem text="Some longer text" icon={edit} onPress={noop} />
      <LinkSectionItem text="Dangerous Link Item" subtitle="Subtitle text" icon={remove} onPress={noop} />
      <LinkSectionItem
        text="Disabled Dangerous Link Item text"
        subtitle="Disabled Subtitle text"
        disabled
        icon={remove}
      />
      <LinkSectionItem text="Link with interactiveColor" interactiveColor={color.interactive[0]} />
      <LinkSectionItem
        text="Active link with interactveColor"
        interactiveColor={color.interactive[0]}
        active
      />
      <LinkSectionItem text="Link with label" label="new" />
      <LinkSectionItem text="Active link" active />
    </Section>
  );
}
