/*
 * Turns the operator's zones into GeoJSON for one type of vehicle. Each zone is reduced to the one
 * rule that concerns the type, the rule to a code, and the code picks colours, opacities and
 * weight from the theme. Sorting by weight happens within a system; the systems keep the order of
 * the answer.
 */
import type { Feature, MultiPolygon, Position } from 'geojson';
import { decodePolyline } from '@/core/map/decodePolyline';
import { toFeatureCollection } from '@/core/map/mapPositions';
import type { GeofencingZone, GeofencingZoneRule, SystemGeofencingZones } from '@/domain/mobility/types';
import type { Theme } from '@/ui/theme';

type ZoneStyles = Theme['color']['geofencingZone'];
type ZoneCode = keyof ZoneStyles;

/** What the map tells of a zone, and how strict it is. */
export type GeofencingZoneCustomProps = ZoneStyles[ZoneCode] & { code: ZoneCode; isStationParking: boolean };
interface ZoneProperties {
  geofencingZoneCustomProps: GeofencingZoneCustomProps;
  /** Once more by itself: a browser's map reads no records within records while it draws. */
  zoneColor: string;
  fillOpacity: number;
  strokeOpacity: number;
}

/**
 * The limit itself is not slow: 19 is, 20 is still plainly allowed.
 */
const SLOW_BELOW_KPH = 20;

/** The zones that a type of vehicle must heed, ready to be drawn: the stricter, the later, and so on top. */
export const prepareZones = (
  systems: SystemGeofencingZones[] | null | undefined,
  vehicleTypeId: string,
  zoneStyles: ZoneStyles,
) =>
  (systems ?? []).flatMap(({ geojson }) =>
    geojson
      ? toFeatureCollection(
          geojson.features
            .flatMap((zone) => prepareZone(zone, vehicleTypeId, zoneStyles))
            .sort((a, b) => getWeight(a) - getWeight(b)),
        )
      : [],
  );

type PreparedZone = Feature<MultiPolygon, ZoneProperties>;

const getWeight = ({ properties }: PreparedZone) => properties.geofencingZoneCustomProps.layerIndexWeight;

function prepareZone(
  { properties: { rules = [], polylineEncodedMultiPolygon } }: GeofencingZone,
  vehicleTypeId: string,
  zoneStyles: ZoneStyles,
): PreparedZone[] {
  // The first rule that fits decides, so their order matters. A rule without a list fits every
  // type, one with an empty list fits none.
  const rule = rules.find(({ vehicleTypeIds }) => !vehicleTypeIds || vehicleTypeIds.includes(vehicleTypeId));
  // The caller flattens the lists, so an empty one drops the zone.
  if (!rule) return [];
  const code = getZoneCode(rule);
  const { color, fillOpacity, strokeOpacity } = zoneStyles[code];
  return [
    {
      type: 'Feature',
      geometry: toMultiPolygon(polylineEncodedMultiPolygon),
      properties: {
        geofencingZoneCustomProps: {
          ...zoneStyles[code],
          code,
          isStationParking: rule.stationParking === true,
        },
        zoneColor: color.background,
        fillOpacity,
        strokeOpacity,
      },
    },
  ];
}

/**
 * The strictest answer is tried first, and a flag that is absent counts as forbidden. A rule with
 * only rideAllowed set is therefore "noEntry".
 */
function getZoneCode({ rideThroughAllowed, rideAllowed, maximumSpeedKph }: GeofencingZoneRule): ZoneCode {
  if (!rideThroughAllowed) return 'noEntry';
  if (!rideAllowed) return 'noParking';
  // The limit may come as text: "12" becomes 12, which is below 20 and so slow. No limit at all
  // means allowed.
  return maximumSpeedKph !== undefined && Number(maximumSpeedKph) < SLOW_BELOW_KPH ? 'slow' : 'allowed';
}

/**
 * Three levels deep: polygons, the rings of each, and the positions of each ring.
 */
const toMultiPolygon = (polygons: string[][]): MultiPolygon => ({
  type: 'MultiPolygon',
  coordinates: polygons.map((rings) => rings.map((ring): Position[] => decodePolyline(ring, 6))),
});
