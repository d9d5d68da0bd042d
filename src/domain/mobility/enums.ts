import { enumFromString } from '@/core/utils/enumFromString';

/** The kinds of shared vehicles, by their name in the mobility data. */
export const FormFactor = {
  Bicycle: 'BICYCLE',
  Car: 'CAR',
  CargoBicycle: 'CARGO_BICYCLE',
  Moped: 'MOPED',
  Other: 'OTHER',
  Scooter: 'SCOOTER',
  ScooterSeated: 'SCOOTER_SEATED',
  ScooterStanding: 'SCOOTER_STANDING',
} as const;
export type FormFactor = (typeof FormFactor)[keyof typeof FormFactor];

export const PropulsionType = {
  Combustion: 'COMBUSTION',
  CombustionDiesel: 'COMBUSTION_DIESEL',
  Electric: 'ELECTRIC',
  ElectricAssist: 'ELECTRIC_ASSIST',
  Human: 'HUMAN',
  Hybrid: 'HYBRID',
  HydrogenFuelCell: 'HYDROGEN_FUEL_CELL',
  PlugInHybrid: 'PLUG_IN_HYBRID',
} as const;
export type PropulsionType = (typeof PropulsionType)[keyof typeof PropulsionType];

export const ShmoBookingState = {
  NOT_STARTED: 'NOT_STARTED',
  IN_USE: 'IN_USE',
  PAUSED: 'PAUSED',
  FINISHING: 'FINISHING',
  FINISHED: 'FINISHED',
  CANCELLED: 'CANCELLED',
} as const;
export type ShmoBookingState = (typeof ShmoBookingState)[keyof typeof ShmoBookingState];

export const ShmoBookingEventType = {
  START_FINISHING: 'START_FINISHING',
  FINISH: 'FINISH',
} as const;

/** What somebody can need a scooter operator's help with. */
export const SupportType = {
  UNABLE_TO_OPEN: 'UNABLE_TO_OPEN',
  UNABLE_TO_CLOSE: 'UNABLE_TO_CLOSE',
  REFUND: 'REFUND',
  ACCIDENT_OR_BROKEN: 'ACCIDENT_OR_BROKEN',
  OTHER: 'OTHER',
} as const;
export type SupportType = (typeof SupportType)[keyof typeof SupportType];

export const toFormFactorEnum = (text: string | undefined): FormFactor =>
  enumFromString(FormFactor, text) ?? FormFactor.Other;
