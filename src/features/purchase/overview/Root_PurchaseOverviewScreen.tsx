import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useAuthContext } from '@/core/auth/AuthContext';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useFollowedValue } from '@/ui/components/useFollowedValue';
import { StyleSheet } from '@/ui/theme';
import { useOfferState } from '../offers/useOfferState';
import { useProductAlternatives } from '../offers/useProductAlternatives';
import { getPlaceSelectionMode, isUserProfileSelectable } from '../selection/selectionRules';
import { useProductGroup } from '../selection/useProductGroup';
import { useSelectableUserProfiles } from '../selection/useSelectableUserProfiles';
import type { PurchaseSelection } from '../types';
import { FareProductHeader } from './FareProductHeader';
import { FlexTicketDiscountInfo, isDiscountExplained } from './FlexTicketDiscountInfo';
import { FromToSelection } from './FromToSelection';
import { OfferErrorMessage } from './OfferErrorMessage';
import { OverviewMessages } from './OverviewMessages';
import { ProductSelection } from './ProductSelection';
import { SendToOthersSection } from './SendToOthersSection';
import { StartTimeSelection } from './StartTimeSelection';
import { Summary } from './Summary';
import { TravellerSelection } from './TravellerSelection';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseOverviewScreen'>;

const texts = PurchaseOverviewTexts;

/** Shapes a purchase, with the price of each change. */
export function Root_PurchaseOverviewScreen({ navigation, route }: Props) {
  const { mode, onFocusElement } = route.params;
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const [selection, setSelection] = useFollowedValue(route.params.selection);
  const { fareProductTypeConfig, preassignedFareProduct } = selection;
  const { configuration } = fareProductTypeConfig;
  const [isOnBehalfOf, setIsOnBehalfOf] = useState(false);

  const alternatives = useProductAlternatives(selection);
  const offerState = useOfferState(selection, alternatives, isOnBehalfOf);
  const { userProfilesWithCountAndOffer: pricedTravellers, error } = offerState;
  const offeredProductId = pricedTravellers[0]?.offer.fare_product;
  const shownProduct =
    alternatives.find(({ id }) => id === offeredProductId) ?? alternatives[0] ?? preassignedFareProduct;

  const isFree = !!route.params.selection.stopPlaces?.to?.isFree;
  const areTravellersEditable = isUserProfileSelectable(
    configuration.travellerSelectionMode,
    useSelectableUserProfiles(useProductGroup(selection)),
  );
  const canSendToOthers = useCanSendToOthers(selection);

  function openPlaceSearch(newSelection: PurchaseSelection) {
    const isBetweenHarbors = getPlaceSelectionMode(fareProductTypeConfig) === 'stop-places';
    openRoute(
      isBetweenHarbors ? 'Root_PurchaseHarborSearchScreen' : 'Root_PurchaseTariffZonesSearchByMapScreen',
      { selection: newSelection },
    );
  }

  function openTicketInformation() {
    const product = {
      fareProductTypeConfigType: fareProductTypeConfig.type,
      preassignedFareProductId: shownProduct.id,
    };
    logEvent('Ticketing', 'Ticket information button clicked', product);
    openRoute('Root_TicketInformationScreen', product);
  }

  function buy() {
    logEvent('Ticketing', 'Purchase summary clicked', { ...describe(selection), mode });
    openRoute(isOnBehalfOf ? 'Root_ChooseTicketRecipientScreen' : 'Root_PurchaseConfirmationScreen', {
      selection: { ...selection, preassignedFareProduct: shownProduct },
      mode,
    });
  }

  return (
    <FullScreenView
      headerProps={{
        title: useTextForLanguage(fareProductTypeConfig.name),
        leftButton: { type: 'cancel', onPress: () => navigation.popToTop() },
        globalMessageContext: GlobalMessageContextEnum.appTicketing,
      }}
      parallaxContent={(headerFocusRef) => (
        <FareProductHeader
          fareProductTypeConfig={fareProductTypeConfig}
          preassignedFareProduct={shownProduct}
          onTicketInfoButtonPress={openTicketInformation}
          focusRef={onFocusElement ? undefined : headerFocusRef}
        />
      )}
    >
      <View style={styles.content} testID="ticketingScrollView">
        {mode === 'TravelSearch' ? <MessageInfoBox type="valid" message={t(texts.travelSearchInfo)} /> : null}
        {error ? (
          <OfferErrorMessage
            type={error.type}
            productName={getReferenceDataName(shownProduct, language)}
            retry={offerState.refreshOffer}
          />
        ) : null}
        <ProductSelection selection={selection} setSelection={setSelection} />
        <TravellerSelection
          selection={selection}
          setSelection={setSelection}
          isEditable={areTravellersEditable}
        />
        {canSendToOthers ? (
          <SendToOthersSection
            isOn={isOnBehalfOf}
            onChange={setIsOnBehalfOf}
            isBelowTravellers={areTravellersEditable}
            isSearchingOffer={offerState.isSearchingOffer}
          />
        ) : null}
        <FromToSelection selection={selection} onSelect={openPlaceSearch} focusElement={onFocusElement} />
        <StartTimeSelection selection={selection} setSelection={setSelection} />
        <FlexTicketDiscountInfo userProfiles={pricedTravellers} />
        <OverviewMessages
          isFree={isFree}
          productType={shownProduct.type}
          zones={selection.zones}
          pricedTravellers={pricedTravellers}
        />
        <Summary
          price={offerState.totalPrice}
          originalPrice={offerState.originalPrice}
          isLoading={offerState.isSearchingOffer}
          isPriceExplained={isDiscountExplained(pricedTravellers)}
          canBuy={!isFree && !error && pricedTravellers.length > 0}
          summaryButtonText={t(texts.summary.button[isOnBehalfOf ? 'sendToOthers' : 'payment'])}
          onPressBuy={buy}
        />
      </View>
    </FullScreenView>
  );
}

/** Only from one phone number to another, and only tickets that may be given away. */
function useCanSendToOthers({ fareProductTypeConfig }: PurchaseSelection) {
  const { isOnBehalfOfEnabled } = useFeatureTogglesContext();
  const { authenticationType } = useAuthContext();
  return (
    isOnBehalfOfEnabled &&
    fareProductTypeConfig.configuration.onBehalfOfEnabled &&
    authenticationType === 'phone'
  );
}

/** For the statistics. */
const describe = ({
  fareProductTypeConfig,
  zones,
  stopPlaces,
  userProfilesWithCount,
  preassignedFareProduct: { id, name },
  travelDate,
}: PurchaseSelection) => ({
  fareProduct: fareProductTypeConfig.name,
  tariffZone: { from: zones?.from.id, to: zones?.to.id },
  stopPlaces: { from: stopPlaces?.from?.id, to: stopPlaces?.to?.id },
  userProfilesWithCount: userProfilesWithCount.map(({ userTypeString, count }) => ({
    userType: userTypeString,
    count,
  })),
  preassignedFareProduct: { id, name: name.value },
  travelDate,
});

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.small },
}));
