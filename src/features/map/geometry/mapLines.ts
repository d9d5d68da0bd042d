import type { Position } from 'geojson';
import type { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import { decodePolyline } from '@/core/map/decodePolyline';
import type { CameraStop } from '@/platform/map';
import type { MapLine } from '../types';

/** What a line on the map needs to know of a part of a trip. */
export interface MapLineLeg {
  mode?: Mode;
  transportSubmode?: TransportSubmode;
  line?: { flexibleLineType?: string | null } | null;
  faded?: boolean;
  pointsOnLink?: { points?: string | null } | null;
}

export function createMapLines(legs: MapLineLeg[]): MapLine[] {
  return legs.flatMap(({ mode, transportSubmode, line, faded, pointsOnLink }) => {
    const points = pointsOnLink?.points;
    if (!points?.trim()) return [];
    return {
      type: 'Feature',
      properties: {},
      faded,
      travelType: mode,
      subMode: transportSubmode,
      geometry: { type: 'LineString', coordinates: decodePolyline(points) },
      isFlexible: Boolean(line?.flexibleLineType),
    };
  });
}

export interface MapBounds {
  sw: Position;
  ne: Position;
}

/** The smallest box around the lines. None around nothing: a camera cannot show a box without corners. */
export function getExtent(lines: Pick<MapLine, 'geometry'>[]): MapBounds | undefined {
  let box: [west: number, south: number, east: number, north: number] | undefined;
  for (const { geometry } of lines) {
    for (const [longitude = 0, latitude = 0] of geometry.coordinates) {
      const [west, south, east, north] = box ?? [longitude, latitude, longitude, latitude];
      box = [
        Math.min(west, longitude),
        Math.min(south, latitude),
        Math.max(east, longitude),
        Math.max(north, latitude),
      ];
    }
  }
  return box && { sw: [box[0], box[1]], ne: [box[2], box[3]] };
}

/** The box around the lines, with a third of their extent to spare on each side. */
export function getMapBounds(lines: Pick<MapLine, 'geometry'>[]): MapBounds | undefined {
  const extent = getExtent(lines);
  if (!extent) return undefined;
  const [west = 0, south = 0] = extent.sw;
  const [east = 0, north = 0] = extent.ne;
  const [x, y] = [(east - west) / 3, (north - south) / 3];
  return { sw: [west - x, south - y], ne: [east + x, north + y] };
}

/** Close enough to know a single place by its streets. */
const SINGLE_PLACE_ZOOM = 16;

/** Where a camera starts that shows these bounds: nowhere in particular without any, not too close to a single place. */
export function toCameraStop(bounds: MapBounds | undefined): CameraStop {
  if (!bounds) return {};
  const { sw, ne } = bounds;
  const isSinglePlace = sw[0] === ne[0] && sw[1] === ne[1];
  return isSinglePlace ? { centerCoordinate: sw, zoomLevel: SINGLE_PLACE_ZOOM } : { bounds };
}
