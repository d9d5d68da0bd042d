/*
 * Shows a Section, or a component built on one, with contents that the variant picks by name.
 * Layout looks the name up in `contents` and hands the section type on to the component it finds.
 * Presses and selections end up in the action log.
 */
import { ScrollView, View } from 'react-native';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { useLogAction } from '../ActionLogContext';
import type { Story, ThemedStoryArgs } from '../Story';
import { themedStoryControls, themedStoryDefaultArgs } from '../themedStory';
import { ListedSectionItems } from './ListedSectionItems';

interface SectionArgs extends ThemedStoryArgs {
  type: 'block' | 'spacious';
  /**
   * Derived from the map below, so a new entry there becomes a valid name here without another
   * edit.
   */
  content: keyof typeof contents;
}

/**
 * The two local components must stay function declarations: they are hoisted, whereas a const
 * arrow function further down would not be initialised yet when this object is built.
 */
const contents = { ListedSectionItems, OneSectionItem, RadioSection };

export type SectionContentProps = Pick<SectionArgs, 'type'>;

function OneSectionItem({ type }: SectionContentProps) {
  const logAction = useLogAction();
  return (
    <View style={{ backgroundColor: 'pink' }}>
      <Section type={type} style={{ margin: 12 }}>
        <GenericClickableSectionItem accessibilityRole="button" onPress={() => logAction('onPress')}>
          <ThemeText>GenericClickableSectionItem</ThemeText>
        </GenericClickableSectionItem>
      </Section>
    </View>
  );
}

const options = ['Radio group option 1', 'Radio group option 2'];

/**
 * The selection is fixed to the first option. Choosing the second one logs "onSelect (Radio group
 * option 2)" but leaves `selected` as it was.
 */
function RadioSection({ type }: SectionContentProps) {
  const logAction = useLogAction();
  return (
    <RadioGroupSection
      type={type}
      style={{ margin: 12 }}
      items={options}
      keyExtractor={(option) => option}
      itemToText={(option) => option}
      selected={options[0]}
      onSelect={(option) => logAction(`onSelect (${option})`)}
    />
  );
}

function Layout({ type, content }: SectionArgs) {
  // The capital letter matters, as JSX reads a lower-case tag as the name of a built-in element
  // instead of a variable.
  const Content = contents[content];
  return (
    <ScrollView>
      <Content type={type} />
    </ScrollView>
  );
}

export const sectionStory: Story<SectionArgs> = {
  title: 'Section',
  Layout,
  args: { ...themedStoryDefaultArgs, type: 'block', content: 'ListedSectionItems' },
  controls: { ...themedStoryControls, type: { type: 'select', options: ['block', 'spacious'] } },
  variants: {
    ListedSectionItems: {},
    OneSectionItem: { content: 'OneSectionItem' },
    RadioSection: { content: 'RadioSection' },
  },
};
