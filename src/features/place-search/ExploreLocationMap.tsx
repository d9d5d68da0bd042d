import { useState } from 'react';
import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { Location } from '@/core/location/types';
import { flyToLocation } from '@/core/map/camera';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { PositionArrow } from '@/features/map/controls/PositionArrow';
import { useControlPositionsStyle } from '@/features/map/controls/useControlPositionsStyle';
import { isFeaturePoint } from '@/features/map/geometry/mapFeatures';
import { NationalStopRegistryFeatures } from '@/features/map/layers/NationalStopRegistryFeatures';
import { StartingCamera } from '@/features/map/StartingCamera';
import { useInitialFocusPoint } from '@/features/map/useInitialFocusPoint';
import { useMapCamera } from '@/features/map/useMapCamera';
import { LocationPuck, MapView } from '@/platform/map';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { SelectionPin } from '@/ui/map/SelectionPin';
import { StyleSheet } from '@/ui/theme';
import { LocationBar } from './LocationBar';

interface ExploreLocationMapProps {
  initialLocation?: Location;
  onLocationSelect: (location: Location) => void;
}

/** A map with a pin that goes where the traveller presses. */
export function ExploreLocationMap({ initialLocation, onLocationSelect }: ExploreLocationMapProps) {
  const { mapCameraRef, attachCamera } = useMapCamera();
  const { isMapV2Enabled } = useFeatureTogglesContext();
  const { getCurrentCoordinates } = useGeolocationContext();
  const controls = useControlPositionsStyle(true);
  const focusPoint = useInitialFocusPoint(initialLocation);
  const [pinCoordinates, setPinCoordinates] = useState(focusPoint);

  const showMyPosition = async () =>
    flyToLocation({
      coordinates: await getCurrentCoordinates(true),
      mapCameraRef,
      animationDuration: 200,
    });

  return (
    <View style={styles.fill}>
      <LocationBar coordinates={pinCoordinates} onSelect={onLocationSelect} />
      <View style={styles.fill}>
        <MapView
          {...useMapViewConfig()}
          style={styles.fill}
          pitchEnabled={false}
          onPress={(feature) => {
            if (isFeaturePoint(feature)) {
              setPinCoordinates(mapPositionToCoordinates(feature.geometry.coordinates));
            }
          }}
          testID="exploreLocationMapView"
        >
          <StartingCamera ref={attachCamera} focusPoint={focusPoint} />
          {isMapV2Enabled ? <NationalStopRegistryFeatures /> : null}
          <LocationPuck puckBearing="heading" puckBearingEnabled />
          <SelectionPin coordinates={pinCoordinates} />
        </MapView>
        <View style={[controls.mapButtonsContainer, controls.mapButtonsContainerRight]}>
          <PositionArrow onPress={showMyPosition} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
