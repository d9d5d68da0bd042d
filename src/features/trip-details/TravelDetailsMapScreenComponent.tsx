import { useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { MapCameraConfig, flyToLocation } from '@/core/map/camera';
import { pointOf } from '@/core/map/mapPositions';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { BackArrow } from '@/features/map/controls/BackArrow';
import { PositionArrow } from '@/features/map/controls/PositionArrow';
import { useControlPositionsStyle } from '@/features/map/controls/useControlPositionsStyle';
import { createMapLines } from '@/features/map/geometry/mapLines';
import { NationalStopRegistryFeatures } from '@/features/map/layers/NationalStopRegistryFeatures';
import { Camera, type CameraRef, LocationPuck, MapView } from '@/platform/map';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { StyleSheet } from '@/ui/theme';
import { useLiveVehicleSubscription } from './liveVehicles/useLiveVehicleSubscription';
import { getRouteCamera } from './map/getRouteCamera';
import { LiveVehicleMarker } from './map/LiveVehicleMarker';
import { RouteLayers } from './map/RouteLayers';

const FOLLOW_ZOOM_LEVEL = 14.5;

export interface TravelDetailsMapScreenProps extends TravelDetailsMapParams {
  onPressBack: () => void;
}

/** The way of a trip, or of one ride with its vehicle, which the map follows until the traveller moves it. */
export function TravelDetailsMapScreenComponent({
  legs,
  vehicleWithPosition,
  fromPlace,
  toPlace,
  mode,
  subMode,
  onPressBack,
}: TravelDetailsMapScreenProps) {
  const { t } = useTranslation();
  const { isMapV2Enabled } = useFeatureTogglesContext();
  const { getCurrentCoordinates } = useGeolocationContext();
  const positions = useControlPositionsStyle();
  const cameraRef = useRef<CameraRef>(null);
  const [shouldTrack, setShouldTrack] = useState(true);
  const [zoomLevel, setZoomLevel] = useState(FOLLOW_ZOOM_LEVEL);
  const [heading, setHeading] = useState(0);

  const [vehicle, isError] = useLiveVehicleSubscription({
    serviceJourneyId: vehicleWithPosition?.serviceJourney.id,
    vehicleWithPosition,
    enabled: useIsFocusedAndActive(),
  });

  const lines = createMapLines(legs);
  const startLocation = vehicleWithPosition?.location;
  const [startCamera] = useState(() =>
    startLocation
      ? { centerCoordinate: pointOf(startLocation).coordinates, zoomLevel: FOLLOW_ZOOM_LEVEL }
      : getRouteCamera(lines, fromPlace, toPlace),
  );

  useEffect(() => {
    if (!shouldTrack) return;
    flyToLocation({
      coordinates: vehicle?.location,
      mapCameraRef: cameraRef,
      animationDuration: 500,
      animationMode: 'easeTo',
    });
  }, [vehicle, shouldTrack]);

  const onCameraMove = (newHeading: number, isByTraveller: boolean | undefined) => {
    setHeading(newHeading);
    if (isByTraveller) setShouldTrack(false);
  };

  const showMyPosition = async () => {
    setShouldTrack(false);
    flyToLocation({ coordinates: await getCurrentCoordinates(true), mapCameraRef: cameraRef });
  };

  return (
    <View style={styles.screen}>
      <MapView
        style={styles.screen}
        pitchEnabled={false}
        {...useMapViewConfig()}
        // Each phone tells only in one of the two whether it was the traveller who moved the map.
        {...(Platform.OS === 'android'
          ? {
              onCameraChanged: ({ properties, gestures }) =>
                onCameraMove(properties.heading, gestures.isGestureActive),
            }
          : {
              onRegionIsChanging: ({ properties }) =>
                onCameraMove(properties.heading, properties.isUserInteraction),
            })}
        onMapIdle={({ properties }) => setZoomLevel(properties.zoom)}
        testID="travelDetailsMap"
      >
        <Camera ref={cameraRef} {...startCamera} {...MapCameraConfig} />
        {isMapV2Enabled ? <NationalStopRegistryFeatures /> : null}
        <LocationPuck puckBearing="heading" puckBearingEnabled />
        <RouteLayers lines={lines} fromPlace={fromPlace} toPlace={toPlace} />
        {vehicle ? (
          <LiveVehicleMarker
            vehicle={vehicle}
            setShouldTrack={setShouldTrack}
            mode={mode}
            subMode={subMode}
            zoomLevel={zoomLevel}
            heading={heading}
            isError={isError}
          />
        ) : null}
      </MapView>
      <View style={positions.backArrowContainer}>
        <BackArrow accessibilityLabel={t(MapTexts.exitButton.a11yLabel)} onBack={onPressBack} />
      </View>
      <View style={[positions.mapButtonsContainer, positions.mapButtonsContainerRight]}>
        <PositionArrow onPress={showMyPosition} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
