/*
 * Shows one row for a group of equal travellers: how many there are, what they pay together and,
 * if the offer is reduced, the ordinary price struck through. The amounts come from the offer per
 * traveller and are multiplied by the count before they are formatted. The row is read out as a
 * single label built from the same strings.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { getOfferPrice } from '../offers/chooseOffers';
import type { UserProfileWithCountAndOffer } from '../types';
import { PurchaseConfirmationTexts } from './PurchaseConfirmationTexts';

interface PricePerUserProfileProps {
  /**
   * Carries both the count and the offer. The offer's price is for one traveller, not for the
   * group.
   */
  userProfile: UserProfileWithCountAndOffer;
  style?: StyleProp<ViewStyle>;
}

/** What the travellers of one kind pay together. */
export function PricePerUserProfile({ userProfile, style }: PricePerUserProfileProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { count, offer } = userProfile;
  // Without a price both amounts become 0, so the row shows 0 kr and doesn't count as reduced.
  const { amount_float = 0, original_amount_float = 0 } = getOfferPrice(offer) ?? {};
  // Strictly lower: with equal amounts the ordinary price isn't repeated.
  const isReduced = amount_float < original_amount_float;
  // Multiplies before formatting, so any rounding applies to the sum and not to each traveller.
  // Two travellers at 22.5 are written from 45.
  const write = (amount: number) => `${formatNumberToString(count * amount, language)} kr`;
  const price = write(amount_float);
  const ordinaryPrice = write(original_amount_float);
  const travellers = `${count} ${getReferenceDataName(userProfile, language)}`;
  // A strike-through can't be heard, so the prefix tells a screen reader which of the two amounts
  // is the ordinary one.
  const spokenOrdinaryPrice = `${t(PurchaseConfirmationTexts.ordinaryPricePrefixA11yLabel)} ${ordinaryPrice}`;

  return (
    <View
      {...accessibilityProps({
        isGrouped: true,
        label: [travellers, price, isReduced ? spokenOrdinaryPrice : ''].join(','),
      })}
      style={[styles.row, style]}
    >
      <ThemeText typography="body__secondary" color="secondary" testID="userProfileCountAndName">
        {travellers}
      </ThemeText>
      <View style={styles.prices}>
        {isReduced ? (
          <ThemeText typography="body__tertiary--strike" color="secondary">
            {ordinaryPrice}
          </ThemeText>
        ) : null}
        <ThemeText typography="body__secondary" color="secondary">
          {price}
        </ThemeText>
      </View>
    </View>
  );
}

/**
 * On a narrow screen, or with large text, the prices wrap below the travellers instead of being
 * squeezed.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.small,
  },
  prices: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
}));
