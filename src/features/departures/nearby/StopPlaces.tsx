import { View } from 'react-native';
import type { Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import type { NearestStopPlaceNode, StopPlace } from '@/domain/transit/callTypes';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { EmptyState } from '@/ui/components/EmptyState';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet } from '@/ui/theme';
import { ThemedOnBehalfOf } from '@/ui/theme/themedIllustrations';
import { NearbyTexts } from '../NearbyTexts';
import { StopPlaceItem } from './StopPlaceItem';

interface StopPlacesProps {
  stopPlaces: NearestStopPlaceNode[];
  /** The place that they are near. */
  location?: Location;
  isLoading: boolean;
  /** Then nobody knows whether there are any. */
  hasFailed: boolean;
  navigateToPlace: (place: StopPlace) => void;
  testID: string;
}

const { listDescription } = DeparturesTexts.stopPlaceList;
const { emptyNearbyLocationsTitle, emptyNearbyLocationsDetails } = NearbyTexts.stateAnnouncements;

export function StopPlaces({
  stopPlaces,
  location,
  isLoading,
  hasFailed,
  navigateToPlace,
  testID,
}: StopPlacesProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (location && !isLoading && stopPlaces.length === 0) {
    return hasFailed ? null : (
      <EmptyState
        title={t(emptyNearbyLocationsTitle)}
        details={t(emptyNearbyLocationsDetails)}
        illustrationComponent={<ThemedOnBehalfOf height={90} />}
        testID="nearbyLocations"
      />
    );
  }
  return (
    <View style={styles.list} testID={testID}>
      {location ? (
        <ContentHeading
          text={
            location.resultType === 'geolocation'
              ? t(listDescription.geoLoc)
              : t(listDescription.address) + location.name
          }
          style={styles.heading}
        />
      ) : null}
      {isLoading && stopPlaces.length === 0 ? <Spinner size="large" /> : null}
      {stopPlaces.map((node, index) => (
        <StopPlaceItem
          key={node.place?.id}
          stopPlaceNode={node}
          onPress={navigateToPlace}
          testID={`stopPlaceItem${index}`}
        />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  list: { gap: spacing.small, margin: spacing.medium },
  heading: { marginTop: 0, marginHorizontal: 0 },
}));
