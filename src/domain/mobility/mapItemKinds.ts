import { FormFactor } from './enums';

/** All that has a sheet on the map. */
export const MapItemKind = {
  StopPlace: 'STOP_PLACE',
  ParkAndRide: 'PARK_AND_RIDE',
  Scooter: 'SCOOTER',
  Bicycle: 'BICYCLE',
  BikeStation: 'BIKE_STATION',
  CarStation: 'CAR_STATION',
} as const;
export type MapItemKind = (typeof MapItemKind)[keyof typeof MapItemKind];

/** What is shared. Other screens can ask the map for it, by its id alone. */
export type SharedItemKind = Exclude<MapItemKind, 'STOP_PLACE' | 'PARK_AND_RIDE'>;

interface SharedItem {
  isVehicle: boolean;
  /** As printed codes tell it. The map's pins have the first. */
  formFactors: [FormFactor, ...FormFactor[]];
}

const { Scooter, ScooterSeated, ScooterStanding, Bicycle, CargoBicycle, Car } = FormFactor;

/** What the map draws as a scooter, and takes presses on. A seated one opens by its printed code alone. */
export const scootersOnMap: [FormFactor, ...FormFactor[]] = [Scooter, ScooterStanding];

const sharedItems: Record<SharedItemKind, SharedItem> = {
  SCOOTER: { isVehicle: true, formFactors: [...scootersOnMap, ScooterSeated] },
  BICYCLE: { isVehicle: true, formFactors: [Bicycle, CargoBicycle] },
  BIKE_STATION: { isVehicle: false, formFactors: [Bicycle, CargoBicycle] },
  CAR_STATION: { isVehicle: false, formFactors: [Car] },
};

export const getFormFactor = (kind: SharedItemKind) => sharedItems[kind].formFactors[0];

const sharedKinds = Object.keys(sharedItems) as SharedItemKind[];

export const findSharedItemKind = (formFactor: FormFactor, isVehicle: boolean) =>
  sharedKinds.find((kind) => {
    const item = sharedItems[kind];
    return item.isVehicle === isVehicle && item.formFactors.includes(formFactor);
  });

export const isVehicleKind = (kind: MapItemKind | undefined) =>
  sharedKinds.some((shared) => shared === kind && sharedItems[shared].isVehicle);
