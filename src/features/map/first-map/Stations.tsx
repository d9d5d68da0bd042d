/*
 * Draws rental stations as chips with the number of free vehicles, joined into clusters where they
 * stand close, and as plain dots one zoom level further out. The count is first written into each
 * station's properties, where the layers' expressions can read it and a cluster can add it up.
 * Bicycles and cars go through the same layers with their own names, icons and zoom levels. A
 * press on a cluster moves the camera and is then reported to the owner of the map.
 */
import type { FeatureCollection, Point } from 'geojson';
import { type RefObject, useRef } from 'react';
import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import type { PointFeature } from '@/core/map/types';
import { FormFactor } from '@/domain/mobility/enums';
import { getAvailableVehicles } from '@/domain/mobility/rentals';
import { type CameraRef, CircleLayer, type Expression, ShapeSource, SymbolLayer } from '@/platform/map';
import { useTransportColor } from '@/ui/components/transportModes';
import { type ClusterSource, type OnClusterPress, zoomToStations } from './clusterPress';
import type { StationOnMap } from './firstMapApi';
import type { useStations } from './useStations';

export type StationsLoader = NonNullable<ReturnType<typeof useStations>>;
type StationCollection = FeatureCollection<Point, StationOnMap>;

interface StationsProps {
  stations: StationsLoader['stations'];
  mapCameraRef: RefObject<CameraRef | null>;
  onClusterClick?: (cluster: PointFeature) => void;
}

/** Stations of city bikes and shared cars on the first map. */
export function Stations({ stations, ...camera }: StationsProps) {
  // What is left of the props, the camera ref and the click handler, is just what the press
  // handler needs.
  const onClusterPress = zoomToStations(camera);
  return (
    <>
      <StationLayers
        name="bikeStation"
        stations={addCount(stations.bicycles, FormFactor.Bicycle)}
        mode="bicycle"
        chip="BikeChip"
        chipsFromZoom={13}
        onClusterPress={onClusterPress}
      />
      <StationLayers
        name="carStation"
        stations={addCount(stations.cars, FormFactor.Car)}
        mode="car"
        chip="CarChip"
        chipsFromZoom={12}
        onClusterPress={onClusterPress}
      />
    </>
  );
}

/**
 * Copies each station with its count for one form factor and leaves the loader's own data
 * unchanged. A layer can only read properties of a feature, so the number has to be worked out
 * beforehand.
 */
const addCount = (stations: StationCollection, formFactor: FormFactor) => ({
  ...stations,
  features: stations.features.map((station) => ({
    ...station,
    properties: {
      ...station.properties,
      count: getAvailableVehicles(station.properties.vehicleTypesAvailable, formFactor),
    },
  })),
});

interface StationLayersProps {
  name: string;
  stations: FeatureCollection;
  mode: string;
  chip: string;
  /** One level further out, each station is a dot. */
  chipsFromZoom: number;
  /**
   * Gets the source along with the event, as only the source that made a cluster can tell where it
   * splits.
   */
  onClusterPress: OnClusterPress;
}

/**
 * The map library adds point_count to the clusters it makes, so a feature without it is a single
 * station.
 */
const isCluster: Expression = ['has', 'point_count'];

/** Chips with the number of vehicles. Only those of several stations take presses: the map itself takes the others. */
function StationLayers({ name, stations, mode, chip, chipsFromZoom, onClusterPress }: StationLayersProps) {
  const { background, foreground } = useTransportColor(mode).primary;
  const clusterSource: ClusterSource = useRef(null);
  const chipStyle = {
    iconImage: chip,
    iconSize: 0.85,
    iconAllowOverlap: true,
    textSize: 12,
    textOffset: [0.75, 0],
    textColor: background,
    textAllowOverlap: true,
  };
  // Both sources need the same data and clustering, since one draws the single stations and the
  // other the clusters. If they differed, a station could appear twice or not at all.
  const clustering = { shape: stations, tolerance: 0, cluster: true, hitbox: hitboxCoveringIconOnly };
  // A cluster shows the sum of its counts and not its number of stations: two stations with 3 and
  // 5 vehicles give 8. The dots have a source without clustering, and as a layer's upper zoom
  // limit is exclusive, they give way to the chips without overlap: with chipsFromZoom at 13 they
  // show from 12 up to, but not including, 13.
  return (
    <>
      <ShapeSource id={name} {...clustering}>
        <SymbolLayer
          id={`${name}Pin`}
          filter={['!', isCluster]}
          minZoomLevel={chipsFromZoom}
          style={{ ...chipStyle, textField: ['get', 'count'] }}
        />
      </ShapeSource>
      <ShapeSource
        ref={clusterSource}
        id={`${name}Cluster`}
        {...clustering}
        clusterProperties={{ sum: ['+', ['get', 'count']] }}
        onPress={(event) => onClusterPress(event, clusterSource)}
      >
        <SymbolLayer
          id={`${name}ClusterPin`}
          filter={isCluster}
          minZoomLevel={chipsFromZoom}
          style={{ ...chipStyle, textField: ['get', 'sum'] }}
        />
      </ShapeSource>
      <ShapeSource id={`${name}Mini`} shape={stations} tolerance={0}>
        <CircleLayer
          id={`${name}MiniPin`}
          minZoomLevel={chipsFromZoom - 1}
          maxZoomLevel={chipsFromZoom}
          style={{
            circleRadius: 4,
            circleColor: background,
            circleOpacity: 0.7,
            circleStrokeWidth: 1,
            circleStrokeColor: foreground.primary,
            circleStrokeOpacity: 0.7,
          }}
        />
      </ShapeSource>
    </>
  );
}
