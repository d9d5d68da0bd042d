/*
 * Sums up the ticket about to be bought: product name, recipient, where and how long it is valid,
 * related messages and the start of travel. The component lays out the rows, while
 * `useValidityLines` works out the validity texts from the product type, the two places and the
 * offer. Texts that don't apply are dropped, so the number of lines varies.
 */
import { View } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { FareProductTypeConfig, PreassignedFareProduct, TariffZone } from '@/core/configuration/types';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { type Language, useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { formatToLongDateTime } from '@/core/utils/dates';
import { secondsToDuration } from '@/core/utils/durations';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import type { TicketRecipient } from '@/domain/ticketing/types';
import type { Harbor } from '@/domain/transit/harbors/types';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { getPlaceSelectionMode } from '../selection/selectionRules';
import { PurchaseConfirmationTexts as texts } from './PurchaseConfirmationTexts';

/**
 * The two kinds are told apart by the `geometry` property, see `getPlaceName`.
 */
type Place = TariffZone | Harbor;

interface SummaryProps {
  preassignedFareProduct: PreassignedFareProduct;
  /**
   * Its `direction` and place selection mode decide the validity lines. With
   * `isCollectionOfAccesses` the message about the start of travel is left out.
   */
  fareProductTypeConfig: FareProductTypeConfig;
  /**
   * Shown by name or, if the name is missing or empty, by formatted phone number. Without a
   * recipient there is no such line.
   */
  recipient?: TicketRecipient;
  /**
   * Holds back the duration, which may change with the new offer.
   */
  isSearchingOffer: boolean;
  fromPlace?: Place;
  toPlace?: Place;
  /**
   * Undefined and 0 both mean that no duration is shown.
   */
  validDurationSeconds?: number;
  /** Nothing for a ticket that starts when it is bought. */
  travelDate?: string;
}

/** What is being bought. */
export function PreassignedFareContractSummary({
  preassignedFareProduct,
  fareProductTypeConfig,
  recipient,
  travelDate,
  ...validity
}: SummaryProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  // `recipient` and `travelDate` are taken out in the parameter list, so the rest is just what the
  // hook needs. A new prop that doesn't concern validity has to be taken out there and omitted
  // from `Validity` too.
  const lines = useValidityLines({ preassignedFareProduct, fareProductTypeConfig, ...validity });
  return (
    <Section>
      <GenericSectionItem accessibility={accessibilityProps({ isGrouped: true })}>
        <View style={styles.lines}>
          <ThemeText>{getReferenceDataName(preassignedFareProduct, language)}</ThemeText>
          {recipient ? (
            <ThemeText typography="body__secondary" color="secondary" testID="onBehalfOfText">
              {t(texts.sendingTo(recipient.name || formatPhoneNumber(recipient.phoneNumber)))}
            </ThemeText>
          ) : null}
          {lines.map((line) => (
            <ThemeText key={line} typography="body__secondary" color="secondary" testID="summaryText">
              {line}
            </ThemeText>
          ))}
          <GlobalMessage
            globalMessageContext={GlobalMessageContextEnum.appPurchaseConfirmation}
            textColor="secondary"
            ruleVariables={{ preassignedFareProductType: preassignedFareProduct.type }}
          />
          {fareProductTypeConfig.isCollectionOfAccesses ? null : (
            <MessageInfoText
              type="info"
              textColor="secondary"
              message={t(
                travelDate
                  ? texts.travelDate.futureDate(formatToLongDateTime(travelDate, language))
                  : texts.travelDate.now,
              )}
            />
          )}
        </View>
      </GenericSectionItem>
    </Section>
  );
}

type Validity = Omit<SummaryProps, 'recipient' | 'travelDate'>;

/** Where the ticket is valid, and for how long. */
function useValidityLines({
  preassignedFareProduct,
  fareProductTypeConfig,
  isSearchingOffer,
  fromPlace,
  toPlace,
  validDurationSeconds,
}: Validity) {
  const { t, language } = useTranslation();
  const { isShowValidTimeInfoEnabled } = useFeatureTogglesContext();
  // An empty string if the place isn't set, so the texts below can be built in any case.
  const from = getPlaceName(fromPlace, language);
  const to = getPlaceName(toPlace, language);
  const { zone, harbor, time } = texts.validityTexts;
  const { direction } = fareProductTypeConfig;

  // Chooses by how places are selected for the product: a fixed harbour text, the product's own
  // description where no place is selected, or the zones. A product without a description gives
  // nothing here, and the filter below drops the line.
  const getZoneLine = () => {
    switch (getPlaceSelectionMode(fareProductTypeConfig)) {
      case 'stop-places':
        return t(harbor.messageInHarborZones);
      case 'none':
        return getTextForLanguage(preassignedFareProduct.description, language);
      case 'zones':
        // Compares ids, not names or objects. From A to A gives the text for a single zone, from A
        // to B the one that names both.
        return t(fromPlace?.id === toPlace?.id ? zone.single(from) : zone.multiple(from, to));
    }
  };
  // Needs a finished search, a duration above zero and the feature toggle, all at once.
  const hasDuration = !isSearchingOffer && !!validDurationSeconds && isShowValidTimeInfoEnabled;
  // The order here is the order on screen: direction, place, duration. Parts that don't apply are
  // false, undefined or empty, and the filter removes them, which also narrows the type to
  // `string[]`.
  return [
    direction && t(texts.validityTexts.direction[direction](from, to)),
    getZoneLine(),
    hasDuration && t(time(secondsToDuration(validDurationSeconds, language))),
  ].filter((line): line is string => !!line);
}

const getPlaceName = (place: Place | undefined, language: Language) => {
  if (!place) return '';
  // Tariff zones are reference data with names in several languages, so the language matters; a
  // harbour has one plain name.
  return 'geometry' in place ? getReferenceDataName(place, language) : place.name;
};

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  lines: { flex: 1, gap: spacing.small },
}));
