import { useState } from 'react';
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openPublishedUrl } from '@/platform/openUrl';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { getOfferPrice } from '../offers/chooseOffers';
import type { UserProfileWithCountAndOffer } from '../types';

const texts = PurchaseOverviewTexts.flexDiscount;

export const isDiscountExplained = (userProfiles: UserProfileWithCountAndOffer[]) =>
  userProfiles.some(({ offer }) => offer.flex_discount_ladder);

/** Why this customer pays less than others, where the offers say so. */
export function FlexTicketDiscountInfo({ userProfiles }: { userProfiles: UserProfileWithCountAndOffer[] }) {
  const { t } = useTranslation();
  const { appTexts } = useFirestoreConfigurationContext();
  const { flex_ticket_url: url } = useRemoteConfigContext();
  const description = useTextForLanguage(appTexts?.discountInfo) || t(texts.description);
  const [isExpanded, setIsExpanded] = useState(false);
  if (!isDiscountExplained(userProfiles)) return null;

  return (
    <>
      <ContentHeading text={t(texts.heading)} />
      <Section>
        <ExpandableSectionItem
          text={t(texts.expandableLabel)}
          textType="heading__component"
          expanded={isExpanded}
          onPress={setIsExpanded}
          testID="flexDiscountExpandable"
        />
        {isExpanded ? (
          <>
            <GenericSectionItem accessibility={accessibilityProps({ isGrouped: true })}>
              <ThemeText>{description}</ThemeText>
            </GenericSectionItem>
            {userProfiles.map((userProfile) => (
              <DiscountItem key={userProfile.id} userProfile={userProfile} />
            ))}
            <LinkSectionItem
              text={t(texts.link)}
              icon="external-link"
              accessibility={accessibilityProps({ role: 'link', hint: t(texts.a11yHint) })}
              onPress={() => {
                if (url) openPublishedUrl(url).catch(notifyBugsnag);
              }}
            />
          </>
        ) : null}
      </Section>
    </>
  );
}

/** What one traveller of a category pays. */
function DiscountItem({
  userProfile,
  ...props
}: SectionItemProps & { userProfile: UserProfileWithCountAndOffer }) {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { offer } = userProfile;
  const name = getReferenceDataName(userProfile, language);
  const ladder = offer.flex_discount_ladder;
  const step = ladder?.steps[ladder.current];
  const discount = step && t(texts.discountPercentage(step.discount.toFixed(0)));
  const price = `${formatNumberToString(getOfferPrice(offer)?.amount_float ?? 0, language)} kr`;
  return (
    <GenericSectionItem
      {...props}
      accessibility={accessibilityProps({ isGrouped: true, label: `${name}, ${discount ?? ''}, ${price}` })}
    >
      <View style={styles.row}>
        <ThemeText typography="body__secondary" color="secondary" style={styles.name}>
          {t(texts.per(name.toLowerCase()))}
        </ThemeText>
        {discount ? (
          <View style={[styles.discount, { backgroundColor: theme.color.background.neutral[0].background }]}>
            <ThemeText typography="body__tertiary" color={theme.color.background.neutral[0]}>
              {discount}
            </ThemeText>
          </View>
        ) : null}
        <ThemeText typography="body__primary--bold">{price}</ThemeText>
      </View>
    </GenericSectionItem>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  name: { flex: 1 },
  discount: {
    paddingVertical: spacing.xSmall,
    paddingHorizontal: spacing.small,
    borderWidth: border.width.slim,
    borderColor: color.border.primary.background,
    borderRadius: border.radius.regular,
  },
}));
