import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { isBrowser } from '@/platform/isBrowser';
import { Checkbox } from '@/ui/components/Checkbox';
import { getRadioA11y } from '@/ui/components/getRadioA11y';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { RadioIcon } from '@/ui/components/RadioIcon';
import { StyleSheet, useThemeContext } from '@/ui/theme';

type Choice<Item> =
  /** Gets all that is ticked, in the order of the ticks. */
  { mode: 'checkbox'; onSelect: (items: Item[]) => void } | { mode: 'radio'; onSelect: (item: Item) => void };

type SelectGroupProps<Item> = Choice<Item> & {
  items: Item[];
  renderItem: (item: Item, selected: boolean) => ReactNode;
  keyExtractor: (item: Item) => string;
  generateAccessibilityLabel: (item: Item) => string;
};

/** Cards to tick, or to choose one of. */
export function SelectGroup<Item>({
  items,
  renderItem,
  keyExtractor,
  generateAccessibilityLabel,
  ...choice
}: SelectGroupProps<Item>) {
  const styles = useStyles();
  const [selection, setSelection] = useState<Item[]>([]);

  const press = (item: Item) => {
    if (choice.mode === 'radio') {
      setSelection([item]);
      choice.onSelect(item);
      return;
    }
    const ticked = selection.includes(item)
      ? selection.filter((other) => other !== item)
      : [...selection, item];
    setSelection(ticked);
    choice.onSelect(ticked);
  };

  return (
    <View accessibilityRole={choice.mode === 'radio' ? 'radiogroup' : checkboxGroupRole} style={styles.list}>
      {items.map((item) => {
        const isSelected = selection.includes(item);
        return (
          <SelectItem
            key={keyExtractor(item)}
            mode={choice.mode}
            isSelected={isSelected}
            label={generateAccessibilityLabel(item)}
            onPress={() => press(item)}
          >
            {renderItem(item, isSelected)}
          </SelectItem>
        );
      })}
    </View>
  );
}

/** In a browser it would promise a list that opens. */
const checkboxGroupRole = isBrowser ? undefined : 'combobox';

interface SelectItemProps {
  mode: 'checkbox' | 'radio';
  isSelected: boolean;
  label: string;
  onPress: () => void;
  children: ReactNode;
}

function SelectItem({ mode, isSelected, label, onPress, children }: SelectItemProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const markColor = color.interactive[0].default.background;
  return (
    <PressableOpacity
      {...(mode === 'radio'
        ? getRadioA11y(label, isSelected, t)
        : accessibilityProps({ isGrouped: true, role: 'checkbox', label, state: { selected: isSelected } }))}
      onPress={onPress}
      style={[styles.item, isSelected && styles.selected]}
    >
      {mode === 'radio' ? (
        <RadioIcon checked={isSelected} color={markColor} />
      ) : (
        <Checkbox checked={isSelected} accessibility={accessibilityProps({ isHidden: true })} />
      )}
      <View style={styles.content}>{children}</View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  list: { gap: spacing.medium },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    padding: spacing.medium,
    borderWidth: border.width.medium,
    borderRadius: border.radius.regular,
    borderColor: color.background.neutral[0].background,
    backgroundColor: color.background.neutral[0].background,
  },
  selected: {
    borderColor: color.interactive[0].default.background,
    backgroundColor: color.interactive[2].active.background,
  },
  content: { flex: 1 },
}));
