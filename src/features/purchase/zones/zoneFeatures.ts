import type { Feature, Point, Polygon } from 'geojson';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { TariffZone } from '@/core/configuration/types';
import type { Coordinates } from '@/core/location/types';
import { pointOf, toFeatureCollection } from '@/core/map/mapPositions';
import type { Language } from '@/core/translations/commons';

interface ZoneProperties {
  /** Here too, as the browser's map takes no texts for a feature's own id. */
  id: string;
  name: string;
  /** Where the name stands. */
  midPoint: Feature<Point, { name: string }>;
}

/** Zones come unchecked: one with a broken outline can't be drawn. */
export const hasOutline = ({ geometry }: TariffZone) => !!geometry?.coordinates?.[0]?.length;

/** The zones as the map draws them. */
export const mapZonesToFeatureCollection = (tariffZones: TariffZone[], language: Language) =>
  toFeatureCollection(tariffZones.map((zone) => toFeature(zone, getReferenceDataName(zone, language))));

const toFeature = ({ id, geometry }: TariffZone, name: string): Feature<Polygon, ZoneProperties> => ({
  type: 'Feature',
  id,
  properties: {
    id,
    name,
    midPoint: { type: 'Feature', properties: { name }, geometry: pointOf(getCentroid(geometry)) },
  },
  geometry,
});

/** Each ring ends where it began. */
const getCorners = ({ coordinates }: Pick<Polygon, 'coordinates'>) =>
  coordinates.flatMap((ring) => ring.slice(1));

/** The mean of the corners. */
function getCentroid(geometry: Pick<Polygon, 'coordinates'>) {
  const corners = getCorners(geometry);
  const getMean = (axis: 0 | 1) => corners.reduce((sum, corner) => sum + corner[axis]!, 0) / corners.length;
  return [getMean(0), getMean(1)];
}

/** Shows a whole county. */
const MIN_ZOOM_LEVEL = 6;
const TILE_SIZE = 512;

/** How close a map of this width may be to show all zones around a place: in a small region they would be dots. */
export function getZoomLevel({ longitude }: Coordinates, tariffZones: TariffZone[], mapWidth: number) {
  const corners = tariffZones.flatMap(({ geometry }) => getCorners(geometry));
  const reach = Math.max(...corners.map((corner) => Math.abs(corner[0]! - longitude)));
  return Math.max(MIN_ZOOM_LEVEL, Math.log2((mapWidth / TILE_SIZE) * (360 / (2 * reach))));
}
