import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { Location } from '@/core/location/types';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useMapContext } from '@/domain/mobility/MapContext';
import { MapItemKind, isVehicleKind } from '@/domain/mobility/mapItemKinds';
import { useActiveShmoBookingQuery } from '@/domain/mobility/useActiveShmoBookingQuery';
import { useRide } from '@/domain/mobility/useRide';
import { GeofencingZones } from '@/features/mobility/zones/GeofencingZones';
import { LocationPuck, MapView, type MapViewRef, type OnPressEvent } from '@/platform/map';
import { Snackbar, useSnackbar } from '@/ui/components/Snackbar';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { StyleSheet } from '@/ui/theme';
import { ExternalRealtimeMapButton } from './controls/ExternalRealtimeMapButton';
import { PositionArrow } from './controls/PositionArrow';
import { ScanButton } from './controls/ScanButton';
import { TripButton } from './controls/TripButton';
import { useControlPositionsStyle, useCoveredHeight } from './controls/useControlPositionsStyle';
import { isClusterFeature, isFeaturePoint, isQuayFeature } from './geometry/mapFeatures';
import { NationalStopRegistryFeatures } from './layers/NationalStopRegistryFeatures';
import { SelectedFeatureIcon } from './layers/SelectedFeatureIcon';
import { VehiclesAndStations } from './layers/VehiclesAndStations';
import { getFeatureToSelect, getFeatureWeight } from './selection/featureWeight';
import { getMapItemKind } from './selection/mapItems';
import { useMapPress } from './selection/useMapPress';
import { useMapSelectionChangeEffect } from './selection/useMapSelectionChangeEffect';
import { StartingCamera } from './StartingCamera';
import type { MapNavigation } from './types';
import { useInitialFocusPoint } from './useInitialFocusPoint';
import { useMapCamera } from './useMapCamera';
import { useShowMyPosition } from './useShowMyPosition';

interface Props extends MapNavigation {
  initialLocation?: Location;
  includeSnackbar?: boolean;
}

/** Stops, shared vehicles and their stations around the traveller. */
export function Map({ initialLocation, includeSnackbar = false, ...navigation }: Props) {
  const mapViewRef = useRef<MapViewRef>(null);
  const positionButtonRef = useRef<View>(null);
  const { mapCameraRef, attachCamera } = useMapCamera();
  const isFocused = useIsFocused();
  const positions = useControlPositionsStyle();
  const { isGeofencingZonesEnabled, isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { isLoading: isBookingLoading } = useActiveShmoBookingQuery();
  const ride = useRide();
  const trip = ride?.state === 'running' ? ride.booking : undefined;
  const isRiding = trip !== undefined;

  const focusPoint = useInitialFocusPoint(initialLocation);
  const { onMapClick, choice, closeCallback, showTrip } = useMapSelectionChangeEffect({
    mapProps: navigation,
    mapViewRef,
    mapCameraRef,
    returnFocusRef: positionButtonRef,
    startingCoordinates: focusPoint,
  });

  const { autoSelectedFeature } = useMapContext();
  const chosen = choice.feature ?? autoSelectedFeature;
  const chosenId: string | undefined = chosen?.properties?.id;
  const chosenKind = chosen && getMapItemKind(chosen);
  const isVehicleChosen = isVehicleKind(chosenKind);
  const zonesVehicleId = isVehicleChosen ? chosenId : trip?.asset.id;
  const showGeofencingZones = isGeofencingZonesEnabled && zonesVehicleId !== undefined;

  const { snackbarProps, showSnackbar, hideSnackbar } = useSnackbar();
  const isAnythingChosen = chosen !== undefined;
  useDoOnceWhen(hideSnackbar, !isAnythingChosen);

  const onPress = useMapPress({
    mapViewRef,
    isResolvedByFeatures: showGeofencingZones || isRiding,
    getWeight: getFeatureWeight,
    ignoresQuays: true,
    isRiding,
    choice,
    isScooterChosen: chosenKind === MapItemKind.Scooter,
    onMapClick,
    snackbar: { showSnackbar, hideSnackbar },
  });

  const onMapItemClick = async ({ features, coordinates }: OnPressEvent) => {
    if (features.length === 0 || isRiding) return;
    const feature = getFeatureToSelect(features, [coordinates.longitude, coordinates.latitude]);
    if (!isFeaturePoint(feature) || isQuayFeature(feature)) return;
    if (!isClusterFeature(feature)) return onMapClick({ source: 'map-item', feature });
    const zoom = await mapViewRef.current?.getZoom();
    flyToLocation({
      coordinates: mapPositionToCoordinates(feature.geometry.coordinates),
      padding: SLIGHTLY_RAISED_MAP_PADDING,
      mapCameraRef,
      zoomLevel: (zoom ?? 0) + 2,
      animationDuration: 200,
    });
  };

  const showMyPosition = useShowMyPosition({ mapCameraRef, isRiding, choice, onMapClick });

  const isScanButtonShown =
    isShmoDeepIntegrationEnabled && !ride && !isBookingLoading && (!isAnythingChosen || isVehicleChosen);

  return (
    <View style={styles.container}>
      <MapView
        ref={mapViewRef}
        style={styles.container}
        pitchEnabled={false}
        {...useMapViewConfig({ shouldShowVehiclesAndStations: isFocused, coveredHeight: useCoveredHeight() })}
        onPress={onPress}
        testID="mapView"
      >
        <StartingCamera ref={attachCamera} focusPoint={focusPoint} />
        {showGeofencingZones ? <GeofencingZones selectedVehicleId={zonesVehicleId} /> : null}
        <NationalStopRegistryFeatures selectedFeaturePropertyId={chosenId} onMapItemClick={onMapItemClick} />
        <SelectedFeatureIcon selectedFeature={chosen} />
        <LocationPuck puckBearing="heading" puckBearingEnabled />
        {isFocused ? (
          <VehiclesAndStations
            selectedFeatureId={chosenId}
            onPress={onMapItemClick}
            showVehicles
            showStations
          />
        ) : null}
      </MapView>
      <View style={[positions.mapButtonsContainer, positions.mapButtonsContainerRight, styles.buttons]}>
        <ExternalRealtimeMapButton onMapClick={onMapClick} />
        <PositionArrow onPress={showMyPosition} ref={positionButtonRef} />
      </View>
      {showTrip ? <TripButton onPress={showTrip} /> : null}
      {isScanButtonShown ? <ScanButton onPressCallback={closeCallback} /> : null}
      {includeSnackbar ? <Snackbar {...snackbarProps} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 }, buttons: { alignItems: 'flex-end' } });
