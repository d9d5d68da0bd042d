import type { ComponentProps } from 'react';
import { HeaderSectionItem } from './sections/HeaderSectionItem';
import { type RadioRightAction, RadioSectionItem } from './sections/RadioSectionItem';
import { Section } from './sections/Section';

type RadioGroupSectionProps<Item> = Omit<ComponentProps<typeof Section>, 'children'> & {
  items: Item[];
  keyExtractor: (item: Item, index: number) => string;
  itemToText: (item: Item, index: number) => string;
  itemToSubtext?: (item: Item, index: number) => string | undefined;
  /** Spoken in place of the row's texts. */
  itemToA11yLabel?: (item: Item) => string | undefined;
  itemToRightAction?: (item: Item) => RadioRightAction | undefined;
  hideSubtext?: boolean;
  selected?: Item;
  onSelect?: (item: Item, index: number) => void;
  headerText?: string;
  /** Spoken for the rows that are not selected. */
  accessibilityHint?: string;
};

/** A section with one choice in each row. */
export function RadioGroupSection<Item>({
  items,
  keyExtractor,
  itemToText,
  itemToSubtext,
  itemToA11yLabel,
  itemToRightAction,
  hideSubtext,
  selected,
  onSelect,
  headerText,
  accessibilityHint,
  ...props
}: RadioGroupSectionProps<Item>) {
  return (
    <Section {...props} accessibilityRole="radiogroup">
      {headerText ? <HeaderSectionItem text={headerText} mode="subheading" /> : null}
      {items.map((item, index) => {
        const key = keyExtractor(item, index);
        const isSelected = selected !== undefined && key === keyExtractor(selected, index);
        return (
          <RadioSectionItem
            key={key}
            text={itemToText(item, index)}
            subtext={itemToSubtext?.(item, index) ?? ''}
            hideSubtext={hideSubtext}
            selected={isSelected}
            onPress={() => onSelect?.(item, index)}
            accessibilityLabel={itemToA11yLabel?.(item)}
            accessibilityHint={isSelected ? '' : accessibilityHint}
            rightAction={itemToRightAction?.(item)}
            testID={`radioButton${itemToText(item, index)}`}
          />
        );
      })}
    </Section>
  );
}
