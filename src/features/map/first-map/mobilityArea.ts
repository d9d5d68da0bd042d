import type { MapRegion } from '@/core/map/types';
import { coordinatesDistanceInMetres } from '@/features/location/location';
import type { MobilityArea } from './firstMapApi';

/** How far around the visible map things are loaded, in metres, so that small moves need no request. */
const PADDING = 500;

/** The smallest circle with all that the map shows from south to north. */
function getVisibleArea({ visibleBounds: [northEast, southWest], center }: MapRegion): MobilityArea {
  const [, north = 0] = northEast;
  const [longitude = 0, south = 0] = southWest;
  const extent = coordinatesDistanceInMetres({ latitude: south, longitude }, { latitude: north, longitude });
  const [lon = 0, lat = 0] = center;
  return { lat, lon, range: Math.ceil(extent / 2) };
}

/** Whether a part of the second circle lies outside the first. */
function needsReload(loaded: MobilityArea, visible: MobilityArea) {
  const toCoordinates = ({ lat, lon }: MobilityArea) => ({ latitude: lat, longitude: lon });
  const distance = coordinatesDistanceInMetres(toCoordinates(loaded), toCoordinates(visible));
  return distance + visible.range > loaded.range;
}

/** What to load for the map as it now is: the same area while the map shows nothing beyond it, none from far away. */
export const updateAreaState =
  (region: MapRegion, leastZoom: number) =>
  (loaded: MobilityArea | undefined): MobilityArea | undefined => {
    if (region.zoomLevel < leastZoom) return undefined;
    const visible = getVisibleArea(region);
    return !loaded || needsReload(loaded, visible) ? { ...visible, range: visible.range + PADDING } : loaded;
  };
