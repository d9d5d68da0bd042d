import { ScrollView } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { getRadioA11y } from '@/ui/components/getRadioA11y';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { getProductKey } from '../selection/selectionRules';
import type { SelectionProps } from './SelectionProps';
import { useProductChoice } from './useProductChoice';

/** Short names side by side, such as the lengths of a period ticket. */
export function ProductSelectionByAlias(props: SelectionProps) {
  const { language } = useTranslation();
  const styles = useStyles();
  const { title, products, choose } = useProductChoice(props);
  const selectedKey = getProductKey(props.selection.preassignedFareProduct);
  return (
    <>
      <ContentHeading text={title} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="radiogroup"
        style={styles.fromEdgeToEdge}
        contentContainerStyle={styles.chips}
        testID="selectDurationScrollView"
      >
        {products.map((product) => {
          const text = getTextForLanguage(product.productAlias, language);
          return text ? (
            <ProductAliasChip
              key={product.id}
              text={text}
              selected={getProductKey(product) === selectedKey}
              onPress={() => choose(product)}
            />
          ) : null;
        })}
      </ScrollView>
    </>
  );
}

function ProductAliasChip({
  text,
  selected,
  onPress,
}: {
  text: string;
  selected: boolean;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { outline, ...states } = theme.color.interactive[2];
  const color = states[selected ? 'active' : 'default'];
  return (
    <PressableOpacity
      {...getRadioA11y(text, selected, t)}
      onPress={onPress}
      style={[
        styles.chip,
        { backgroundColor: color.background, borderColor: selected ? outline.background : color.background },
      ]}
      testID={`chip${text.replace(' ', '')}`}
    >
      <ThemeText typography={selected ? 'body__secondary--bold' : 'body__secondary'} color={color}>
        {text}
      </ThemeText>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  fromEdgeToEdge: { flexGrow: 0, marginHorizontal: -spacing.medium },
  chips: { gap: spacing.small, paddingHorizontal: spacing.medium },
  chip: {
    borderWidth: border.width.medium,
    borderRadius: 2 * border.radius.large,
    paddingVertical: spacing.medium - border.width.medium,
    paddingHorizontal: spacing.xLarge - border.width.medium,
    // The scroll view would cut off the browser's focus frame.
    outlineOffset: -3,
  },
}));
