/*
 * Draws the zones of the system that the chosen vehicle belongs to. The vehicle is looked up
 * first, and an inner component asks for the zones only once it is known, as its hooks need the
 * system's id. What prepareZones writes on each feature is read back by the layers' style
 * expressions.
 */
import { useQuery } from '@tanstack/react-query';
import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import { HALF_DAY_MS } from '@/core/utils/timeConstants';
import { getGeofencingZones } from '@/domain/mobility/mobilityApi';
import type { MobilityVehicle } from '@/domain/mobility/types';
import { useVehicleQuery } from '@/domain/mobility/useVehicleQuery';
import { type Expression, FillLayer, LineLayer, ShapeSource } from '@/platform/map';
import { useThemeContext } from '@/ui/theme';
import { prepareZones } from './geofencingZones';

/** Where a chosen vehicle may be ridden and parked. */
export function GeofencingZones({ selectedVehicleId }: { selectedVehicleId: string }) {
  const { data: vehicle, isError } = useVehicleQuery(selectedVehicleId);
  // A failed query can still hold data from before, so the error is checked as well.
  return vehicle && !isError ? <Zones vehicle={vehicle} /> : null;
}

/**
 * Vehicles of one system share one answer, which counts as fresh for half a day.
 */
const useGeofencingZonesQuery = (systemId: string) =>
  useQuery({
    queryKey: ['getGeofencingZones', systemId],
    queryFn: ({ signal }) => getGeofencingZones([systemId], { signal }),
    staleTime: HALF_DAY_MS,
    gcTime: HALF_DAY_MS,
  });

const BELOW_ZONES = 'country-label';

const zoneColor: Expression = ['get', 'zoneColor'];

function Zones({ vehicle: { system, vehicleType } }: { vehicle: MobilityVehicle }) {
  const { color } = useThemeContext().theme;
  const { data } = useGeofencingZonesQuery(system.id);
  // Without data yet, this is an empty list and nothing is drawn.
  const zones = prepareZones(data, vehicleType.id, color.geofencingZone);
  // The index keeps the ids of sources and layers distinct, which the map relies on to tell them
  // apart.
  return zones.map((shape, index) => (
    <ShapeSource
      key={`${index}`}
      id={`geofencingZonesShapeSource_${index}`}
      shape={shape}
      hitbox={hitboxCoveringIconOnly}
    >
      <FillLayer
        id={`parkingFill_${index}`}
        aboveLayerID={BELOW_ZONES}
        style={{ fillAntialias: true, fillColor: zoneColor, fillOpacity: ['get', 'fillOpacity'] }}
      />
      <LineLayer
        id={`tariffZonesLine_${index}`}
        aboveLayerID={BELOW_ZONES}
        style={{ lineWidth: 3, lineColor: zoneColor, lineOpacity: ['get', 'strokeOpacity'] }}
      />
    </ShapeSource>
  ));
}
