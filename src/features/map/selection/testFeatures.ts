import type { Feature, Geometry } from 'geojson';
import { prepareZones } from '@/features/mobility/zones/geofencingZones';
import { OrvThemes } from '@/ui/theme/tokens/orvThemes';

export const pressed = [6.2, 62.4];
const point = (properties: object): Feature => create({ type: 'Point', coordinates: pressed }, properties);
const create = (geometry: Geometry, properties: object): Feature => ({
  type: 'Feature',
  geometry,
  properties,
});
/** As it is drawn, from outlines in the encoded-polyline format. */
const drawZone = (...outlines: string[]) => {
  const slow = { rideAllowed: true, rideThroughAllowed: true, maximumSpeedKph: 6 };
  const properties = { rules: [slow], polylineEncodedMultiPolygon: outlines.map((outline) => [outline]) };
  const styles = OrvThemes.light.color.geofencingZone;
  const [system] = prepareZones([{ geojson: { features: [{ properties }] } }], 'scooter', styles);
  return system!.features[0]!;
};
const HERE = '_wdguB_wemJ?_c`|@_c`|@??~b`|@~b`|@?';
const ELSEWHERE = '_wdguB_{fjL?_c`|@_c`|@??~b`|@~b`|@?';
const zone = drawZone(ELSEWHERE, HERE);

/** What can lie under a press. */
export const testFeatures = {
  stop: point({ entityType: 'StopPlace', id: 'NSR:StopPlace:1' }),
  carPark: point({ entityType: 'Parking', id: 'NSR:Parking:1' }),
  quay: point({ entityType: 'Quay', id: 'NSR:Quay:1' }),
  tileScooter: point({ id: 's', system_id: 'voi', count: 1, vehicle_type_form_factor: 'SCOOTER' }),
  tileCluster: point({ count: 12, vehicle_type_form_factor: 'SCOOTER' }),
  recordScooter: point({ vehicleType: { formFactor: 'SCOOTER' } }),
  zone,
  zonePart: create({ type: 'Polygon', coordinates: zone.geometry.coordinates[1]! }, zone.properties),
  zoneElsewhere: drawZone(ELSEWHERE),
  street: create({ type: 'LineString', coordinates: [pressed, [6.3, 62.4]] }, { class: 'street' }),
};
