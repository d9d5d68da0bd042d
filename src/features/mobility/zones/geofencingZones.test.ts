/*
 * Feeds small zones through prepareZones with the light theme's styles, and checks the code that a
 * scooter gets, the order of the features and the decoded outline.
 */
import { expect, test } from 'vitest';
import type { GeofencingZone, GeofencingZoneRule } from '@/domain/mobility/types';
import { OrvThemes } from '@/ui/theme/tokens/orvThemes';
import { prepareZones } from './geofencingZones';

const zone = (...rules: GeofencingZoneRule[]): GeofencingZone => ({
  properties: { rules, polylineEncodedMultiPolygon: [['_izlhA~rlgdF_{geC~ywl@']] },
});

/**
 * The first system has no geojson, so each test also shows that such a system is skipped.
 */
const prepare = (...features: GeofencingZone[]) =>
  prepareZones([{}, { geojson: { features } }], 'scooter', OrvThemes.light.color.geofencingZone).flatMap(
    (system) => system.features,
  );

const free = { rideAllowed: true, rideThroughAllowed: true };
/**
 * Forbids everything, but to bicycles only: a scooter must pass over it and take a later rule, or
 * find no zone at all.
 */
const elsewhere = { vehicleTypeIds: ['bicycle'], rideAllowed: false, rideThroughAllowed: false };

test.each<[kind: string | undefined, ...rules: GeofencingZoneRule[]]>([
  ['allowed', free],
  ['allowed', { ...free, maximumSpeedKph: 20 }],
  ['slow', { ...free, maximumSpeedKph: '12' }],
  ['noParking', { rideThroughAllowed: true, maximumSpeedKph: 6 }],
  ['noEntry', { rideAllowed: true }],
  ['allowed', elsewhere, { ...free, vehicleTypeIds: ['scooter'] }, elsewhere],
  [undefined, elsewhere],
  [undefined, { ...free, vehicleTypeIds: [] }],
  [undefined],
])('a scooter finds a zone that is %s with the rules %j', (kind, ...rules) => {
  expect(prepare(zone(...rules))[0]?.properties.geofencingZoneCustomProps.code).toBe(kind);
});

test('strict zones lie on top, and every outline is drawn from its text', () => {
  // They go in with the strictest first. An empty rule allows nothing and so means no entry, while
  // 6 km/h is below the limit for slow.
  const zones = prepare(zone({}), zone(free), zone({ ...free, maximumSpeedKph: 6 }));
  expect(zones.map(({ properties }) => properties.geofencingZoneCustomProps.code)).toEqual([
    'allowed',
    'slow',
    'noEntry',
  ]);
  // Positions are longitude first, as GeoJSON wants them.
  expect(zones[0]?.geometry).toEqual({
    type: 'MultiPolygon',
    coordinates: [
      [
        [
          [-120.2, 38.5],
          [-120.95, 40.7],
        ],
      ],
    ],
  });
});
