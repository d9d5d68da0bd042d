import { type Context, Hono } from 'hono';
import type { MobilityBikeStation, MobilityVehicle } from '../../src/domain/mobility/types';
import { inThreeLanguages } from '../data/configuration/inThreeLanguages';
import { distance, type Position } from '../data/geography/region';
import type { Fleet, SharedVehicle } from '../data/network/fleet';
import { getGeofencingZones } from '../data/network/geofencingZones';
import {
  bikeStations,
  carStations,
  type SharingStation,
  sharedMobilityOperators,
  type VehicleType,
} from '../data/network/sharedMobility';
import { linkToCarPicture, linkToItem, linkToLogo, linkToStore } from '../website/rentalApps';
import { allowCaching } from './allowCaching';
import { readNumber } from './readNumber';

const translate = (name: string) => ({
  translation: inThreeLanguages(name, name, name).map(({ lang, value }) => ({ language: lang, value })),
});

const onBothPhones = <Link>(link: Link) => ({ ios: link, android: link });

const toCoordinates = ([lon, lat]: Position) => ({ lon, lat });

/** A firm's system, and what is the same in all that it rents out. */
function toRental(origin: string, systemId: string, itemId: string) {
  const { name } = sharedMobilityOperators.find(({ id }) => id === systemId)!;
  return {
    system: {
      id: systemId,
      name: translate(name),
      operator: { id: systemId, name: translate(name) },
      rentalApps: onBothPhones({ storeUri: linkToStore(origin, systemId) }),
      brandAssets: {
        brandImageUrl: linkToLogo(origin, systemId),
        brandImageUrlDark: linkToLogo(origin, systemId),
      },
    },
    rentalUris: onBothPhones(linkToItem(origin, systemId, itemId)),
  };
}

const toPricingPlan = ({ pricingPlan }: VehicleType) => ({ currency: 'NOK', ...pricingPlan });

const toVehicle = (origin: string, { id, type, position, charge }: SharedVehicle): MobilityVehicle => ({
  id,
  ...toCoordinates(position),
  vehicleType: { id: type.id, formFactor: type.formFactor, propulsionType: type.propulsionType },
  pricingPlan: toPricingPlan(type),
  currentFuelPercent: type.propulsionType === 'HUMAN' ? undefined : charge,
  currentRangeMeters: charge * 10 * type.rangeKm,
  ...toRental(origin, type.operator.id, id),
});

const toStation = (
  origin: string,
  station: SharingStation,
): MobilityBikeStation & { __typename: 'Station' } => {
  const { id, name, position, capacity, vehiclesAvailable, formFactor, systemId } = station;
  const vehicleType = {
    id: `${systemId}:${formFactor.toLowerCase()}`,
    formFactor,
    ...(formFactor === 'CAR' && { vehicleImage: linkToCarPicture(origin, systemId) }),
  };
  return {
    __typename: 'Station',
    id,
    name: translate(name),
    ...toCoordinates(position),
    capacity,
    numDocksAvailable: capacity - vehiclesAvailable,
    vehicleTypesAvailable: [{ vehicleType, count: vehiclesAvailable }],
    ...toRental(origin, systemId, id),
  };
};

const originOf = (c: Context) => new URL(c.req.url).origin;

const idsOf = (c: Context) => c.req.queries('ids') ?? [];

/** What lies in the asked circle and belongs to the asked operators: to any, when none is named. */
function isAskedFor(c: Context, kind: 'Bicycle' | 'Scooter' | 'Car') {
  const centre: Position = [readNumber(c, 'lon') ?? 0, readNumber(c, 'lat') ?? 0];
  const range = readNumber(c, 'range') ?? 0;
  const isIncluded = c.req.query(`include${kind}s`) === 'true';
  const operators = c.req.queries(`${kind.toLowerCase()}Operators`) ?? [];
  return (position: Position, systemId: string) =>
    isIncluded &&
    distance(centre, position) <= range &&
    (operators.length === 0 || operators.includes(systemId));
}

/** Tells of everything that can be rented, to anybody. */
export const createMobilityDataApi = (fleet: Fleet) =>
  new Hono()
    .get('/vehicle', (c) =>
      c.json({
        vehicles: idsOf(c)
          .flatMap((id) => fleet.find(id) ?? [])
          .map((vehicle) => toVehicle(originOf(c), vehicle)),
      }),
    )
    .get('/station/bike', (c) => {
      const found = bikeStations.filter(({ id }) => idsOf(c).includes(id));
      return c.json({ stations: found.map((station) => toStation(originOf(c), station)) });
    })
    .get('/station/car', (c) => {
      const found = carStations.filter(({ id }) => idsOf(c).includes(id));
      return c.json({ stations: found.map((station) => toStation(originOf(c), station)) });
    })
    .get('/vehicles_v2', (c) => {
      const find = (formFactor: 'BICYCLE' | 'SCOOTER', isAsked: ReturnType<typeof isAskedFor>) =>
        fleet
          .list()
          .filter(
            ({ type, position }) => type.formFactor === formFactor && isAsked(position, type.operator.id),
          )
          .map((vehicle) => toVehicle(originOf(c), vehicle));
      return c.json({
        bicycles: find('BICYCLE', isAskedFor(c, 'Bicycle')),
        scooters: find('SCOOTER', isAskedFor(c, 'Scooter')),
      });
    })
    .get('/stations_v2', (c) => {
      const find = (stations: SharingStation[], isAsked: ReturnType<typeof isAskedFor>) =>
        stations
          .filter(({ position, systemId }) => isAsked(position, systemId))
          .map((station) => toStation(originOf(c), station));
      return c.json({
        bicycles: find(bikeStations, isAskedFor(c, 'Bicycle')),
        cars: find(carStations, isAskedFor(c, 'Car')),
      });
    })
    .get('/geofencing-zones', allowCaching, (c) => {
      const wanted = c.req.queries('systemIds') ?? [];
      const systems = sharedMobilityOperators.filter(({ id }) => wanted.includes(id));
      return c.json({
        geofencingZones: systems.map((system) => ({
          systemId: system.id,
          geojson: getGeofencingZones(system),
        })),
      });
    });
