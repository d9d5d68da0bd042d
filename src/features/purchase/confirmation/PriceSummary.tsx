/*
 * Shows what a purchase costs: a row for each kind of traveller, then the total with the VAT it
 * contains. The total comes from the caller and isn't added up from the rows, so the two agree
 * only if the caller derives them from the same offers. The VAT share is calculated here from the
 * configured percentage. While offers are being fetched, a spinner takes the place of the total.
 */
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { FareProductTypeConfig } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { UserProfileWithCountAndOffer } from '../types';
import { PricePerUserProfile } from './PricePerUserProfile';
import { PurchaseConfirmationTexts } from './PurchaseConfirmationTexts';

const texts = PurchaseConfirmationTexts.totalCost;

/**
 * `totalPrice` is the price including VAT, as the calculation below takes the tax out of it.
 */
interface PriceSummaryProps {
  fareProductTypeConfig: FareProductTypeConfig;
  /**
   * Replaces just the total with a spinner; the traveller rows and the VAT text stay and show the
   * values passed in meanwhile.
   */
  isSearchingOffer: boolean;
  /** In kroner. */
  totalPrice: number;
  /**
   * The ids must be unique, as they serve as keys for the rows.
   */
  userProfilesWithCountAndOffer: UserProfileWithCountAndOffer[];
}

export function PriceSummary({
  fareProductTypeConfig,
  isSearchingOffer,
  totalPrice,
  userProfilesWithCountAndOffer: travellers,
}: PriceSummaryProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { vatPercent } = useFirestoreConfigurationContext();
  // Takes the tax out of a price that includes it, which is less than the percentage of the total.
  // With 12 percent, 112 kr holds 112 - 112 / 1.12 = 12 kr. The percentage is a whole number such
  // as 12, not 0.12.
  const vat = totalPrice - totalPrice / (1 + vatPercent / 100);
  // Products without a choice of travellers get no rows, even if the list has entries; the total
  // is then shown alone.
  const hasTravellers = fareProductTypeConfig.configuration.travellerSelectionMode !== 'none';

  return (
    <Section>
      {hasTravellers && travellers.length > 0 ? (
        <GenericSectionItem>
          {travellers.map((userProfile, index) => (
            <PricePerUserProfile
              key={userProfile.id}
              userProfile={userProfile}
              style={index > 0 && styles.nextTraveller}
            />
          ))}
        </GenericSectionItem>
      ) : null}
      <GenericSectionItem accessibility={accessibilityProps({ isGrouped: true })}>
        <View style={styles.total}>
          <View>
            <ThemeText>{t(texts.title)}</ThemeText>
            <ThemeText typography="body__secondary" color="secondary">
              {t(
                texts.label(
                  formatNumberToString(vatPercent, language),
                  formatNumberToString(vat, language, 2, 2),
                ),
              )}
            </ThemeText>
          </View>
          {isSearchingOffer ? (
            <Spinner />
          ) : (
            <ThemeText typography="body__primary--jumbo" testID="totalPrice">
              {`${formatNumberToString(totalPrice, language)} kr`}
            </ThemeText>
          )}
        </View>
      </GenericSectionItem>
    </Section>
  );
}

/**
 * `nextTraveller` is applied from the second row on, so the first keeps the section's own spacing.
 * `minHeight` keeps the row from jumping when the spinner gives way to the price.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  nextTraveller: { marginTop: spacing.small },
  total: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.small,
    // As high as the price, which comes later.
    minHeight: 40,
  },
}));
