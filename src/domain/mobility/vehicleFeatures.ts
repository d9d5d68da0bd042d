import type { Feature } from 'geojson';
import { FormFactor } from './enums';

/** Features whose properties are the whole record of a vehicle or station, as the first map draws them. */

const hasFormFactor = ({ properties }: Feature, ...formFactors: FormFactor[]) =>
  formFactors.includes(properties?.vehicleType?.formFactor);

const offers = ({ properties }: Feature, formFactor: FormFactor) =>
  Boolean(
    properties?.vehicleTypesAvailable?.some(
      (available: { vehicleType: { formFactor: FormFactor } }) =>
        available.vehicleType.formFactor === formFactor,
    ),
  );

export const isStation = ({ properties }: Feature) => properties?.__typename === 'Station';

export const isScooter = (feature: Feature) =>
  hasFormFactor(feature, FormFactor.Scooter, FormFactor.ScooterStanding);

export const isBicycle = (feature: Feature) =>
  hasFormFactor(feature, FormFactor.Bicycle) && !isStation(feature);

export const isBikeStation = (feature: Feature) => isStation(feature) && offers(feature, FormFactor.Bicycle);

export const isCarStation = (feature: Feature) => isStation(feature) && offers(feature, FormFactor.Car);
