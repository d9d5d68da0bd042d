/*
 * Edits one argument of a story through a section row suited to the type of its control.
 * ControlRow picks the row and hands radio and select to components of their own. The value comes
 * from the caller and each change goes back through onChange, so the rows keep no copy of it; only
 * the select row has state, which is whether its list is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { RadioSectionItem } from '@/ui/components/sections/RadioSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import type { Control, StoryArgument } from './Story';

/**
 * The section item props are part of the type because the surrounding section's settings must
 * reach the row that is finally drawn.
 */
type ControlRowProps = SectionItemProps & {
  name: string;
  control: Control;
  value: StoryArgument;
  onChange: (value: StoryArgument) => void;
};

/** Changes one argument of a story. */
export function ControlRow({ control, ...props }: ControlRowProps) {
  // What remains in row are the section item props, which are spread into the item. RadioRow and
  // SelectRow get the unsplit props instead, as they need name, value and onChange as well.
  const { name, value, onChange, ...row } = props;
  switch (control.type) {
    case 'boolean':
      // An argument that is not set shows as off, since !! turns undefined into false.
      return <ToggleSectionItem {...row} text={name} value={!!value} onValueChange={onChange} />;
    // Without the fallback, an unset argument would appear as the word "undefined".
    case 'text':
      return (
        <TextInputSectionItem {...row} label={name} value={String(value ?? '')} onChangeText={onChange} />
      );
    // The field deals in text, the story in numbers: "12" is reported as 12. Emptying the field
    // gives NaN, which is reported as undefined, and that shows as an empty field again.
    case 'number':
      return (
        <TextInputSectionItem
          {...row}
          label={name}
          value={String(value ?? '')}
          keyboardType="number-pad"
          onChangeText={(text) => onChange(Number.parseInt(text) || undefined)}
        />
      );
    case 'radio':
      return <RadioRow {...props} options={control.options} />;
    case 'select':
      return <SelectRow {...props} options={control.options} />;
  }
}

type ChoiceProps = Omit<ControlRowProps, 'control'> & { options: string[] };

/**
 * The active segment is found by text: with options a and b, the value b gives index 1. A value
 * that matches no option gives -1, so no segment is active.
 */
function RadioRow({ name, value, onChange, options, ...row }: ChoiceProps) {
  const { color, spacing } = useThemeContext().theme;
  return (
    <GenericSectionItem {...row}>
      <View style={{ flex: 1, gap: spacing.small }}>
        <ThemeText>{name}</ThemeText>
        <RadioSegments
          color={color.interactive[0]}
          activeIndex={options.indexOf(String(value))}
          options={options.map((option) => ({ text: option, onPress: () => onChange(option) }))}
        />
      </View>
    </GenericSectionItem>
  );
}

function SelectRow({ name, value, onChange, options, ...row }: ChoiceProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Choosing closes the list and then reports the option; the new selection shows once the caller
  // passes the value back.
  const choose = (option: string) => {
    setIsOpen(false);
    onChange(option);
  };
  // With a value the closed row reads like "size: large", otherwise just the name. The item's own
  // press argument becomes the open state, as setIsOpen is passed directly.
  return (
    <ExpandableSectionItem
      {...row}
      text={value ? `${name}: ${value}` : name}
      expanded={isOpen}
      onPress={setIsOpen}
      expandContent={
        <Section type="slim">
          {options.map((option) => (
            <RadioSectionItem
              key={option}
              text={option}
              selected={option === value}
              onPress={() => choose(option)}
            />
          ))}
        </Section>
      }
    />
  );
}
