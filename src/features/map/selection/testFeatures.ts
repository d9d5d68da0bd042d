import type { Feature, Geometry } from 'geojson';

export const pressed = [6.2, 62.4];
const point = (properties: object): Feature => create({ type: 'Point', coordinates: pressed }, properties);
const create = (geometry: Geometry, properties: object): Feature => ({
  type: 'Feature',
  geometry,
  properties,
});
const zone = (west: number): Feature =>
  create(
    {
      type: 'Polygon',
      coordinates: [
        [
          [west, 62],
          [west + 1, 62],
          [west + 1, 63],
          [west, 63],
          [west, 62],
        ],
      ],
    },
    { polylineEncodedMultiPolygon: [['text']], geofencingZoneCustomProps: { code: 'slow' } },
  );

/** What can lie under a press. */
export const testFeatures = {
  stop: point({ entityType: 'StopPlace', id: 'NSR:StopPlace:1' }),
  carPark: point({ entityType: 'Parking', id: 'NSR:Parking:1' }),
  quay: point({ entityType: 'Quay', id: 'NSR:Quay:1' }),
  tileScooter: point({ id: 's', system_id: 'voi', count: 1, vehicle_type_form_factor: 'SCOOTER' }),
  tileCluster: point({ count: 12, vehicle_type_form_factor: 'SCOOTER' }),
  recordScooter: point({ vehicleType: { formFactor: 'SCOOTER' } }),
  zone: zone(6),
  zoneElsewhere: zone(7),
  street: create({ type: 'LineString', coordinates: [pressed, [6.3, 62.4]] }, { class: 'street' }),
};
