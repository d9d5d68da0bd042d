/*
 * Draws single vehicles and clusters of them, for scooters and bicycles, through one shared set of
 * layers. Each kind has two sources over the same data: one shows only the clusters and handles
 * presses on them, the other shows only the single vehicles. A press on a cluster asks its source
 * where it splits, moves the camera closer and then reports the cluster to the owner of the map.
 */
import type { FeatureCollection } from 'geojson';
import { type RefObject, useRef } from 'react';
import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import type { PointFeature } from '@/core/map/types';
import {
  type CameraRef,
  type Expression,
  type MapViewRef,
  ShapeSource,
  SymbolLayer,
  type SymbolLayerStyle,
} from '@/platform/map';
import { useTransportColor } from '@/ui/components/transportModes';
import { type ClusterSource, type OnClusterPress, zoomToVehicles } from './clusterPress';
import type { useVehicles } from './useVehicles';

export type VehiclesLoader = NonNullable<ReturnType<typeof useVehicles>>;

interface VehiclesProps {
  vehicles: VehiclesLoader['vehicles'];
  mapCameraRef: RefObject<CameraRef | null>;
  mapViewRef: RefObject<MapViewRef | null>;
  onClusterClick: (cluster: PointFeature) => void;
}

/** Scooters and bicycles on the first map. */
export function Vehicles({ vehicles, ...camera }: VehiclesProps) {
  // Needs the map view as well as the camera, because the new zoom is worked out from the current
  // one.
  const onClusterPress = zoomToVehicles(camera);
  return (
    <>
      <VehicleLayers
        name="scooter"
        vehicles={vehicles.scooters}
        clusterRadius={40}
        mode="scooter"
        clusterIcon="ScooterCluster"
        style={{
          iconImage: 'ScooterChip',
          textField: ['concat', ['to-string', ['get', 'currentFuelPercent']], '%'],
          textSize: 11,
          textOffset: [0.7, -0.25],
        }}
        onClusterPress={onClusterPress}
      />
      <VehicleLayers
        name="bicycle"
        vehicles={vehicles.bicycles}
        mode="bicycle"
        clusterIcon="BikeCluster"
        style={{ iconImage: 'BikePin' }}
        onClusterPress={onClusterPress}
      />
    </>
  );
}

interface VehicleLayersProps {
  name: string;
  vehicles: FeatureCollection;
  /**
   * In pixels. Left out, as for bicycles, it falls back to the default of the map library.
   */
  clusterRadius?: number;
  mode: string;
  clusterIcon: string;
  /** Of a single vehicle. */
  style: SymbolLayerStyle;
  onClusterPress: OnClusterPress;
}

/**
 * Below this zoom neither vehicles nor clusters are drawn, whatever has been loaded.
 */
const LEAST_ZOOM = 13.5;
const isCluster: Expression = ['has', 'point_count'];
/**
 * Without permission to overlap, the map would hide icons that collide with others, and vehicles
 * would seem to be missing.
 */
const icon = { iconSize: 0.85, iconAllowOverlap: true };
/** At the upper right corner of the icon. */
const COUNT_PLACE: SymbolLayerStyle['iconTranslate'] = [13, -13];

/** Only clusters take presses: the map itself takes those on a vehicle. */
function VehicleLayers({
  name,
  vehicles,
  clusterRadius,
  mode,
  clusterIcon,
  style,
  onClusterPress,
}: VehicleLayersProps) {
  const textColor = useTransportColor(mode).primary.background;
  // Held only for the source of the clusters, which is asked for the zoom at which a cluster
  // splits.
  const clusterSource: ClusterSource = useRef(null);
  // Shared by both sources so that they group the vehicles alike, and each vehicle is either in a
  // cluster or drawn alone. Clusters form up to zoom 21, so vehicles parked side by side stay
  // together until the map is very close.
  const clustering = {
    shape: vehicles,
    tolerance: 0,
    cluster: true,
    clusterRadius,
    clusterMaxZoomLevel: 21,
    maxZoomLevel: 22,
    hitbox: hitboxCoveringIconOnly,
  };
  // A cluster is built from three layers, each placed above the one before by its id: the icon,
  // the circle at its corner, and the number in the circle. Circle and number share one offset and
  // have to move together. For a single vehicle the given style is spread last, so it wins over
  // the shared values.
  return (
    <>
      <ShapeSource
        ref={clusterSource}
        id={`${name}Clusters`}
        {...clustering}
        onPress={(event) => onClusterPress(event, clusterSource)}
      >
        <SymbolLayer
          id={`${name}ClusterIcon`}
          filter={isCluster}
          minZoomLevel={LEAST_ZOOM}
          style={{ ...icon, iconImage: clusterIcon }}
        />
        <SymbolLayer
          id={`${name}ClusterCountCircle`}
          filter={isCluster}
          minZoomLevel={LEAST_ZOOM}
          aboveLayerID={`${name}ClusterIcon`}
          style={{ iconImage: 'ClusterCount', iconAllowOverlap: true, iconTranslate: COUNT_PLACE }}
        />
        <SymbolLayer
          id={`${name}ClusterCount`}
          filter={isCluster}
          minZoomLevel={LEAST_ZOOM}
          aboveLayerID={`${name}ClusterCountCircle`}
          style={{
            textField: ['get', 'point_count'],
            textSize: 11,
            textColor,
            textTranslate: COUNT_PLACE,
            textAllowOverlap: true,
          }}
        />
      </ShapeSource>
      <ShapeSource id={name} {...clustering}>
        <SymbolLayer
          id={`${name}Icon`}
          filter={['!', isCluster]}
          minZoomLevel={LEAST_ZOOM}
          style={{ ...icon, textColor, ...style }}
        />
      </ShapeSource>
    </>
  );
}
