import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { DashboardTexts } from '@/core/translations/DashboardTexts';
import { dictionary } from '@/core/translations/dictionary';
import { CompactFareContracts, type TicketComponent } from '@/features/fare-contracts/CompactFareContracts';
import { FavoriteChips } from '@/features/favorites/FavoriteChips';
import { Announcements } from '@/features/messages/announcements/Announcements';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { TripPlaceFields } from '@/features/place-search/TripPlaceFields';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { DashboardBackground } from '@/ui/theme/illustrations/journeys';
import { DeparturesWidget } from './favourite-departures/DeparturesWidget';
import { useDashboardPlaces } from './search/useDashboardPlaces';

/** The first screen of the travel search: where to, and what matters today. */
export function Dashboard_RootScreen({ Ticket }: { Ticket: TicketComponent }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { enable_ticketing: isTicketingEnabled } = useRemoteConfigContext();
  const { logEvent } = useAnalyticsContext();
  const places = useDashboardPlaces();
  const { from, to } = places;

  function openPurchase() {
    logEvent('Dashboard', 'Purchase ticket button clicked');
    openRoute('TicketTabNav_PurchaseTabScreen');
  }

  return (
    <View style={styles.page}>
      <FullScreenHeader
        title={t(DashboardTexts.header.title)}
        leftButton={{ type: 'status-disruption' }}
        rightButton={{ type: 'chat' }}
        globalMessageContext={GlobalMessageContextEnum.appAssistant}
      />
      <View style={styles.body}>
        <View style={styles.background} pointerEvents="none">
          {DashboardBackground({ theme, width: '100%', height: '100%' })}
        </View>
        <ScrollView contentContainerStyle={styles.content} testID="dashboardScrollView">
          <View style={styles.onPage}>
            <View style={styles.searchHeader}>
              <View style={styles.inset}>
                <TripPlaceFields
                  from={from}
                  to={to}
                  callerRouteName="Dashboard_RootScreen"
                  isUpdatingPosition={places.isUpdatingPosition && !to}
                  onPressPosition={places.setCurrentLocationOrRequest}
                  onPressSwap={places.swap}
                />
              </View>
              <FavoriteChips
                chipTypes={['favorites', 'add-favorite']}
                onSelectLocation={places.fillNextAvailableLocation}
                onAddFavoritePlace={() => openRoute('Root_SearchFavoritePlaceScreen')}
                chipActionHint={
                  t(DashboardTexts.favoriteChipHint) +
                  t(from ? dictionary.toPlace : dictionary.fromPlace) +
                  screenReaderPause
                }
                style={styles.insetContent}
              />
            </View>
            <Announcements />
            {isTicketingEnabled ? (
              <CompactFareContracts
                Ticket={Ticket}
                onPressDetails={(fareContractId) =>
                  openRoute('Root_FareContractDetailsScreen', { fareContractId })
                }
                onPressBuy={openPurchase}
                style={styles.inset}
              />
            ) : null}
          </View>
          <DeparturesWidget
            onEditFavouriteDeparture={() => openRoute('Dashboard_FavoriteDeparturesScreen')}
            onAddFavouriteDeparture={() =>
              openRoute('Dashboard_NearbyStopPlacesScreen', {
                mode: 'Favourite',
                location: undefined,
                onCloseRoute: 'Dashboard_RootScreen',
              })
            }
            onPressDeparture={(items, activeItemIndex) =>
              openRoute('Dashboard_DepartureDetailsScreen', { items, activeItemIndex })
            }
            style={styles.inset}
          />
        </ScrollView>
      </View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.accent[0].background },
  // In a low window the drawing would stand on the messages above.
  body: { flex: 1, overflow: 'hidden' },
  background: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 250 },
  content: { paddingBottom: spacing.large },
  /** Has a background of its own: otherwise pieces of the drawing would show between the cards. */
  onPage: {
    gap: spacing.large,
    paddingBottom: spacing.large,
    backgroundColor: color.background.accent[0].background,
  },
  searchHeader: { gap: spacing.medium },
  inset: { marginHorizontal: spacing.medium },
  insetContent: { paddingHorizontal: spacing.medium },
}));
