/*
 * Describes as map features where shared vehicles may be ridden and parked, using circles around
 * town centres and landmarks. The zones are computed once, when the module loads, and every
 * operator that gets any shares the same ones. The exported function looks only at the operator's
 * first form factor to choose between all zones and none.
 */
import { offset, type Position } from '../geography/region';
import { allTowns } from '../geography/towns';
import { encodePolyline } from '../geography/ways';
import { landmarks } from './landmarks';
import { type SharedMobilityOperator, vehicleTypes } from './sharedMobility';

type Rule = {
  vehicleTypeIds?: string[];
  rideAllowed: boolean;
  rideThroughAllowed: boolean;
  maximumSpeedKph?: number;
  stationParking?: boolean;
};

const CORNERS = 40;

const circle = (centre: Position, radius: number): Position[] =>
  Array.from({ length: CORNERS + 1 }, (_, i) => {
    // The last i is 40, and 40 % 40 gives angle 0 again, so the ring closes on exactly its first
    // point, without a rounding difference.
    const angle = (2 * Math.PI * (i % CORNERS)) / CORNERS;
    return offset(centre, radius * Math.cos(angle), radius * Math.sin(angle));
  });

/**
 * The outline is found only in the encoded property, as one polygon with one ring; the coordinates
 * stay empty.
 */
const zone = (centre: Position, radius: number, ...rules: Rule[]) => ({
  type: 'Feature',
  geometry: { type: 'MultiPolygon', coordinates: [] },
  properties: { rules, polylineEncodedMultiPolygon: [[encodePolyline(circle(centre, radius), 6)]] },
});

const FREE = { rideAllowed: true, rideThroughAllowed: true };
const SCOOTERS = [vehicleTypes.bookedScooter.id, vehicleTypes.linkedScooter.id];

/**
 * Each town gets a wide zone and, around the same centre, a small one that limits scooters to 6
 * km/h.
 */
const townZones = allTowns.flatMap(({ centre, radius, block }) => [
  zone(centre, radius * block, { ...FREE, vehicleTypeIds: SCOOTERS }, { ...FREE, stationParking: true }),
  zone(centre, 2 * block, { ...FREE, vehicleTypeIds: SCOOTERS, maximumSpeedKph: 6 }),
]);

const noParking = { rideAllowed: false, rideThroughAllowed: true };
const noEntry = { rideAllowed: false, rideThroughAllowed: false };

/** At hospitals nobody may ride, and beside other sights nobody may park. */
const landmarkZones = landmarks.map(({ name, position }) =>
  zone(position, 120, name.endsWith('sjukehus') ? noEntry : noParking),
);

/** Where the vehicles of a firm may go and stand; its cars may everywhere. */
export const getGeofencingZones = ({ formFactors: [formFactor] }: SharedMobilityOperator) => ({
  type: 'FeatureCollection',
  features: formFactor === 'CAR' ? [] : [...townZones, ...landmarkZones],
});
