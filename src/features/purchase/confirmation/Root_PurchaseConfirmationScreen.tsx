import type { StackScreenProps } from '@react-navigation/stack';
import { type RefObject, useMemo, useState } from 'react';
import { View } from 'react-native';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import type { PaymentApp } from '@/core/payment/PaymentType';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { useListRecurringPaymentsQuery } from '@/domain/payment/useListRecurringPaymentsQuery';
import { useOtherDeviceIsInspectableWarning } from '@/domain/ticketing/tokenWarnings';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { useOfferState } from '../offers/useOfferState';
import { useTicketStart } from '../selection/useTicketStart';
import { PaymentActions } from './PaymentActions';
import { PreassignedFareContractSummary } from './PreassignedFareContractSummary';
import { PriceSummary } from './PriceSummary';
import { PurchaseConfirmationTexts as texts } from './PurchaseConfirmationTexts';
import { SelectPaymentMethodSheet } from './SelectPaymentMethodSheet';
import { useIsPriceNew } from './useIsPriceNew';
import { usePayment } from './usePayment';
import { useProposedPaymentMethod } from './useProposedPaymentMethod';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseConfirmationScreen'>;

const appErrors: Record<PaymentApp, TranslatedText> = { Vipps: texts.vippsInstalledError };

interface Choice {
  paymentMethod?: SavedPaymentMethod;
  shouldSavePaymentMethod: boolean;
}

/** The last look at a purchase before it is paid. */
export function Root_PurchaseConfirmationScreen({ navigation, route }: Props) {
  const { selection, mode, recipient } = route.params;
  const { preassignedFareProduct: product, fareProductTypeConfig, zones, stopPlaces } = selection;
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { open: openSheet, close: closeSheet } = useBottomSheetContext();
  const inspectionWarning = useOtherDeviceIsInspectableWarning();

  // Each new list would start a new search.
  const products = useMemo(() => [product], [product]);
  const offerState = useOfferState(selection, products, !!recipient);
  const { isSearchingOffer, totalPrice, userProfilesWithCountAndOffer } = offerState;

  const [choice, setChoice] = useState<Choice>({ shouldSavePaymentMethod: false });
  const { proposedMethod, isDecided } = useProposedPaymentMethod(!isSearchingOffer);
  const { data: cards } = useListRecurringPaymentsQuery();
  const method = choice.paymentMethod ?? proposedMethod;
  const isCardGone = !!method?.recurringCard && !!cards?.every(({ id }) => id !== method.recurringCard?.id);
  const paymentMethod = isCardGone ? undefined : method;
  const isPriceNew = useIsPriceNew(totalPrice);
  const payment = usePayment({ offerState, recipient, ...choice });

  const choosePaymentMethod = (pressedRef: RefObject<View | null>) =>
    openSheet(
      () => (
        <SelectPaymentMethodSheet
          currentOptions={{ ...choice, paymentMethod }}
          onSelect={(chosenMethod, shouldSave) => {
            payment.cancel();
            setChoice({ paymentMethod: chosenMethod, shouldSavePaymentMethod: shouldSave });
            closeSheet();
          }}
        />
      ),
      pressedRef,
    );

  function leave() {
    payment.cancel();
    navigation.goBack();
  }

  return (
    <FullScreenView
      headerProps={{
        title: t(texts.title),
        leftButton: { type: 'back', onPress: leave },
        globalMessageContext: GlobalMessageContextEnum.appTicketing,
      }}
      contentColor={theme.color.background.neutral[1]}
    >
      <View style={styles.content}>
        {offerState.error ? (
          <MessageInfoBox
            type="error"
            title={t(texts.errorMessageBox.title)}
            message={t(texts.errorMessageBox.message)}
            onPressConfig={{ text: t(dictionary.retry), action: offerState.refreshOffer }}
            a11yLiveRegion="polite"
          />
        ) : null}
        <PreassignedFareContractSummary
          preassignedFareProduct={product}
          fareProductTypeConfig={fareProductTypeConfig}
          recipient={recipient}
          isSearchingOffer={isSearchingOffer}
          fromPlace={zones?.from ?? stopPlaces?.from}
          toPlace={zones?.to ?? stopPlaces?.to}
          validDurationSeconds={offerState.validDurationSeconds}
          travelDate={useTicketStart(selection)}
        />
        <PriceSummary
          {...{ fareProductTypeConfig, isSearchingOffer, totalPrice, userProfilesWithCountAndOffer }}
        />
        {inspectionWarning && !recipient ? (
          <MessageInfoBox type="warning" message={inspectionWarning} isMarkdown />
        ) : null}
        <GlobalMessage
          globalMessageContext={GlobalMessageContextEnum.appPurchaseConfirmationBottom}
          textColor="primary"
          ruleVariables={{ preassignedFareProductType: product.type }}
        />
        {payment.hasReservationFailed ? (
          <MessageInfoBox type="error" message={t(texts.reserveError)} a11yLiveRegion="polite" />
        ) : null}
        {payment.failedApp ? (
          <MessageInfoBox type="error" message={t(appErrors[payment.failedApp])} a11yLiveRegion="polite" />
        ) : null}
        {isSearchingOffer || !isDecided ? (
          <Spinner size="large" />
        ) : (
          <PaymentActions
            paymentMethod={paymentMethod}
            mode={mode}
            disabled={!!offerState.error || isPriceNew}
            isPaying={payment.isPaying}
            onPay={payment.pay}
            onChoose={choosePaymentMethod}
          />
        )}
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
