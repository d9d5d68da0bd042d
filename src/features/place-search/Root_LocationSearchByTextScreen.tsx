import type { StackScreenProps } from '@react-navigation/stack';
import { openRoute, returnToRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';
import { LocationSearchContent } from './LocationSearchContent';
import { LocationSearchTexts } from './LocationSearchTexts';

type Props = StackScreenProps<RootRouteParams, 'Root_LocationSearchByTextScreen'>;

export function Root_LocationSearchByTextScreen({ route: { params } }: Props) {
  const { t } = useTranslation();
  const { callerRouteName, callerRouteParam, initialLocation } = params;
  return (
    <KeyboardRoom style={styles.page}>
      <FullScreenHeader title={t(LocationSearchTexts.header.title)} leftButton={{ type: 'close' }} />
      <LocationSearchContent
        label={params.label}
        placeholder={t(LocationSearchTexts.searchField.placeholder)}
        defaultText={initialLocation?.resultType === 'search' ? initialLocation.name : undefined}
        favoriteChipTypes={params.favoriteChipTypes}
        includeJourneyHistory={params.includeJourneyHistory}
        onlyStopPlacesCheckboxInitialState={params.onlyStopPlacesCheckboxInitialState}
        onSelect={(value) => returnToRoute(callerRouteName, { [callerRouteParam]: value })}
        onMapSelection={() =>
          openRoute('Root_LocationSearchByMapScreen', { callerRouteName, callerRouteParam, initialLocation })
        }
        onAddFavoritePlace={() => openRoute('Root_SearchFavoritePlaceScreen')}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
