/*
 * Draws a map with vehicles and stations, the controls that float over it, and the overlays that
 * follow from a choice or a running trip. The selection hook provides onMapClick, which the
 * handlers for the map, its clusters and its buttons share, and gives back the current choice, the
 * lines of a route and, at times, a way back to the trip's sheet. Each new region the map settles
 * on goes to the loaders, whose results come in again as props and are drawn as layers. The refs
 * to the map, its camera and the position button are shared between the hooks and the layers.
 */
import equal from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { Location } from '@/core/location/types';
import type { MapRegion, PointFeature } from '@/core/map/types';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useMapContext } from '@/domain/mobility/MapContext';
import { MapItemKind, isVehicleKind } from '@/domain/mobility/mapItemKinds';
import { useRunningTrip } from '@/domain/mobility/useRide';
import { GeofencingZones } from '@/features/mobility/zones/GeofencingZones';
import { LocationPuck, type MapState, MapView, type MapViewRef } from '@/platform/map';
import { Snackbar, useSnackbar } from '@/ui/components/Snackbar';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { StyleSheet } from '@/ui/theme';
import { ExternalRealtimeMapButton } from '../controls/ExternalRealtimeMapButton';
import { PositionArrow } from '../controls/PositionArrow';
import { TripButton } from '../controls/TripButton';
import { useControlPositionsStyle, useCoveredHeight } from '../controls/useControlPositionsStyle';
import { MapRoute } from '../layers/MapRoute';
import { useMapPress } from '../selection/useMapPress';
import { useMapSelectionChangeEffect } from '../selection/useMapSelectionChangeEffect';
import { StartingCamera } from '../StartingCamera';
import type { MapNavigation } from '../types';
import { useInitialFocusPoint } from '../useInitialFocusPoint';
import { useMapCamera } from '../useMapCamera';
import { useShowMyPosition } from '../useShowMyPosition';
import { MapFilter } from './filters/MapFilter';
import { MapFilterSheet } from './filters/MapFilterSheet';
import { focusOnFirstMap } from './focusOnFirstMap';
import { getFeatureWeightOfFirstMap, getKindOfRecord } from './recordFeatures';
import { Stations, type StationsLoader } from './Stations';
import { Vehicles, type VehiclesLoader } from './Vehicles';

interface Props extends MapNavigation {
  initialLocation?: Location;
  includeSnackbar?: boolean;
  /**
   * Leaving out a loader drops its layers, and without both of them the filter button goes as
   * well.
   */
  vehicles?: VehiclesLoader;
  stations?: StationsLoader;
}

/** The map of the first generation: it loads vehicles by itself, and shows the way on foot to a chosen stop. */
export function FirstMap({
  initialLocation,
  includeSnackbar = false,
  vehicles,
  stations,
  ...navigation
}: Props) {
  const mapViewRef = useRef<MapViewRef>(null);
  const positionButtonRef = useRef<View>(null);
  const { mapCameraRef, attachCamera } = useMapCamera();
  const positions = useControlPositionsStyle();
  const { isGeofencingZonesEnabled } = useFeatureTogglesContext();
  const trip = useRunningTrip();
  const isRiding = trip !== undefined;

  const focusPoint = useInitialFocusPoint(initialLocation);
  const { logEvent } = useAnalyticsContext();
  const drawFilterSheet = (onClose: () => void) => (
    <MapFilterSheet
      onClose={onClose}
      onFilterChanged={(filter) => {
        // The sheet calls this on confirmation only, not at each switch, and the loaders take just
        // the mobility part of the filter.
        logEvent('Map', 'Filter changed', { filter });
        vehicles?.onFilterChange(filter.mobility);
        stations?.onFilterChange(filter.mobility);
      }}
    />
  );
  const { mapLines, onMapClick, choice, showTrip } = useMapSelectionChangeEffect({
    mapProps: { ...navigation, drawFilterSheet },
    mapViewRef,
    mapCameraRef,
    returnFocusRef: positionButtonRef,
    startingCoordinates: focusPoint,
    getKind: getKindOfRecord,
    focusOn: focusOnFirstMap,
  });
  const { onMapLoaded, onMapIdle } = useRegionReports(mapViewRef, [vehicles, stations]);

  const { bottomSheetCurrentlyAutoSelected: autoSelected } = useMapContext();
  // A vehicle that was selected automatically comes before one chosen on the map. With vehicle A
  // selected automatically and B chosen by a press, the id is that of A. A choice of another kind,
  // such as a station, gives no id.
  const chosenId: string | undefined = isVehicleKind(autoSelected?.type)
    ? autoSelected?.id
    : isVehicleKind(choice.kind)
      ? choice.feature?.properties?.id
      : undefined;
  // With no vehicle chosen, the zones are those of the one being ridden, so they stay on the map
  // throughout a trip.
  const zonesVehicleId = chosenId ?? trip?.asset.id;
  const showGeofencingZones = isGeofencingZonesEnabled && zonesVehicleId !== undefined;

  const { snackbarProps, showSnackbar, hideSnackbar } = useSnackbar();
  // A message still on display has nothing to refer to once no feature is chosen.
  useDoOnceWhen(hideSnackbar, choice.feature === undefined);

  const onPress = useMapPress({
    mapViewRef,
    isResolvedByFeatures: showGeofencingZones || isRiding,
    getWeight: getFeatureWeightOfFirstMap,
    isRiding,
    choice,
    isScooterChosen: choice.kind === MapItemKind.Scooter,
    onMapClick,
    snackbar: { showSnackbar, hideSnackbar },
  });
  // During a trip a press on a cluster still moves the camera, as the layers do that themselves
  // before they call this. Only the choice is left out.
  const onClusterClick = (feature: PointFeature) => {
    if (!isRiding) onMapClick({ source: 'cluster-click', feature });
  };

  const showMyPosition = useShowMyPosition({ mapCameraRef, isRiding, choice, onMapClick });

  return (
    <View style={styles.container}>
      <MapView
        ref={mapViewRef}
        style={styles.container}
        pitchEnabled={false}
        {...useMapViewConfig({ coveredHeight: useCoveredHeight() })}
        onPress={onPress}
        onDidFinishLoadingMap={onMapLoaded}
        onMapIdle={onMapIdle}
        testID="mapView"
      >
        <StartingCamera ref={attachCamera} focusPoint={focusPoint} />
        {showGeofencingZones ? <GeofencingZones selectedVehicleId={zonesVehicleId} /> : null}
        {mapLines ? <MapRoute lines={mapLines} /> : null}
        <LocationPuck puckBearing="heading" puckBearingEnabled />
        {vehicles ? (
          <Vehicles
            vehicles={vehicles.vehicles}
            mapCameraRef={mapCameraRef}
            mapViewRef={mapViewRef}
            onClusterClick={onClusterClick}
          />
        ) : null}
        {stations ? (
          <Stations
            stations={stations.stations}
            mapCameraRef={mapCameraRef}
            onClusterClick={onClusterClick}
          />
        ) : null}
      </MapView>
      <View style={[positions.mapButtonsContainer, positions.mapButtonsContainerRight, styles.buttons]}>
        <ExternalRealtimeMapButton onMapClick={onMapClick} />
        {vehicles || stations ? (
          <MapFilter
            isLoading={Boolean(vehicles?.isLoading || stations?.isLoading)}
            onPress={() => onMapClick({ source: 'filters-button' })}
          />
        ) : null}
        <PositionArrow onPress={showMyPosition} ref={positionButtonRef} />
      </View>
      {showTrip ? <TripButton onPress={showTrip} /> : null}
      {includeSnackbar ? <Snackbar {...snackbarProps} /> : null}
    </View>
  );
}

/**
 * Either loader fits this type, and undefined stands for one that the screen does not use.
 */
type RegionFollower = { updateRegion: (region: MapRegion) => void } | undefined;

/** Tells the loaders what the map shows, whenever it comes to rest somewhere else. */
function useRegionReports(mapViewRef: { current: MapViewRef | null }, followers: RegionFollower[]) {
  const [region, setRegion] = useState<MapRegion>();
  // Handing back the held object for an equal region lets React skip the update, so a map that
  // comes to rest where it was causes no second report.
  const keep = (next: MapRegion) => setRegion((held) => (equal(held, next) ? held : next));

  // The order is that of the array passed in: vehicles, then stations. The effect depends on the
  // two functions and not on the array, which is new at each render and would set off a report
  // every time. A function that changes is told the held region again.
  const [updateVehicles, updateStations] = followers.map((follower) => follower?.updateRegion);
  useEffect(() => {
    if (!region) return;
    updateVehicles?.(region);
    updateStations?.(region);
  }, [region, updateVehicles, updateStations]);

  return {
    // Gives the loaders a first region without waiting for the user to move the map. An idle event
    // for the same region adds nothing, since both go through keep.
    onMapLoaded: async () => {
      const mapView = mapViewRef.current;
      // Without a mounted map all three values are undefined, and no region is kept.
      const [visibleBounds, zoomLevel, center] = await Promise.all([
        mapView?.getVisibleBounds(),
        mapView?.getZoom(),
        mapView?.getCenter(),
      ]);
      // The zoom is compared with undefined because 0 is a valid level, which a plain truth test
      // would drop.
      if (visibleBounds && zoomLevel !== undefined && center) keep({ visibleBounds, zoomLevel, center });
    },
    // The corners go in as north-east, then south-west, the order in which the map view gives its
    // visible bounds, so that equal regions compare as equal.
    onMapIdle: ({ properties: { bounds, zoom, center } }: MapState) =>
      keep({ visibleBounds: [bounds.ne, bounds.sw], zoomLevel: zoom, center }),
  };
}

const styles = StyleSheet.create({ container: { flex: 1 }, buttons: { alignItems: 'flex-end' } });
