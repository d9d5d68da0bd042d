import { View } from 'react-native';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { Toggle } from '@/ui/components/Toggle';
import { StyleSheet } from '@/ui/theme';
import { getProductKey } from '../selection/selectionRules';
import type { SelectionProps } from './SelectionProps';
import { useProductChoice } from './useProductChoice';

const { descriptionToggle, a11yTitle } = PurchaseOverviewTexts.productSelection;

/** One row for each product, with what the operator says of it. */
export function ProductSelectionByProducts(props: SelectionProps) {
  const { t, language } = useTranslation();
  const { hideProductDescriptions } = usePreferencesContext().preferences;
  const { title, products, getName, choose } = useProductChoice(props);
  const selected = props.selection.preassignedFareProduct;
  const getDescription = ({ description, warningMessage }: PreassignedFareProduct) =>
    [description, warningMessage]
      .map((texts) => getTextForLanguage(texts, language))
      .filter(Boolean)
      .join('\n');

  if (products.length <= 1) {
    return (
      <>
        <ContentHeading text={title} />
        <Section>
          <HeaderSectionItem text={getName(selected)} subtitle={getDescription(selected)} />
        </Section>
      </>
    );
  }
  return (
    <>
      <ProductDescriptionToggle title={title} />
      <RadioGroupSection
        items={products}
        keyExtractor={getProductKey}
        itemToText={getName}
        itemToSubtext={getDescription}
        hideSubtext={hideProductDescriptions}
        selected={selected}
        onSelect={choose}
        accessibilityHint={t(a11yTitle)}
      />
    </>
  );
}

function ProductDescriptionToggle({ title }: { title: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { preferences, setPreference } = usePreferencesContext();
  return (
    <View style={styles.row}>
      <ContentHeading text={title} style={styles.title} />
      <ThemeText typography="body__secondary" {...accessibilityProps({ isHidden: true })}>
        {t(descriptionToggle.label)}
      </ThemeText>
      <Toggle
        value={!preferences.hideProductDescriptions}
        onValueChange={(isOn) => setPreference({ hideProductDescriptions: !isOn })}
        accessibilityLabel={t(descriptionToggle.a11yLabel)}
        testID="descriptionToggle"
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, marginTop: spacing.medium },
  title: { flex: 1, marginTop: 0 },
}));
