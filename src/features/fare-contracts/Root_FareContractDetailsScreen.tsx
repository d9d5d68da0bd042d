import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { hasShmoBookingId } from '@/domain/ticketing/fareContractInfo';
import { useTicketInfo } from '@/domain/ticketing/useTicketInfo';
import { keepWalletAway } from '@/platform/walletPresentation';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';
import { DetailsContent } from './details/DetailsContent';

type Props = StackScreenProps<RootRouteParams, 'Root_FareContractDetailsScreen'>;

const { header, infoButtonA11yHint } = FareContractTexts.details;

export function Root_FareContractDetailsScreen({ route, navigation }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const { enable_ticket_information: hasTicketInformation } = useRemoteConfigContext();
  const { fareContract, ticketInfoParams } = useTicketInfo(route.params.fareContractId);
  useApplePassPresentationSuppression();

  const openInformation = () => {
    if (!ticketInfoParams) return;
    logEvent('Ticketing', 'Ticket information button clicked', ticketInfoParams);
    openRoute('Root_TicketInformationScreen', ticketInfoParams);
  };

  return (
    <View style={styles.screen}>
      <FullScreenHeader
        title={t(header.title)}
        leftButton={{ type: 'close' }}
        rightButton={
          hasTicketInformation && !hasShmoBookingId(fareContract)
            ? { type: 'info', onPress: openInformation, accessibilityHint: t(infoButtonA11yHint) }
            : undefined
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        {fareContract ? (
          <ErrorBoundary message={t(TicketingTexts.scrollView.errorLoadingTicket(fareContract.orderId))}>
            <DetailsContent
              fareContract={fareContract}
              onReceiptNavigate={() =>
                navigation.push('Root_ReceiptScreen', {
                  orderId: fareContract.orderId,
                  orderVersion: fareContract.version,
                })
              }
              onNavigateToMap={(initialFilters) => openRoute('Map_RootScreen', { initialFilters })}
            />
          </ErrorBoundary>
        ) : null}
      </ScrollView>
    </View>
  );
}

/** An inspector's reader must not bring up the wallet in place of the ticket. */
function useApplePassPresentationSuppression() {
  useEffect(() => keepWalletAway(), []);
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { padding: spacing.medium },
}));
