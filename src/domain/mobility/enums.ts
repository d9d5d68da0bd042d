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

export const ShmoBookingState = {
  NOT_STARTED: 'NOT_STARTED',
  IN_USE: 'IN_USE',
  PAUSED: 'PAUSED',
  FINISHING: 'FINISHING',
  FINISHED: 'FINISHED',
  CANCELLED: 'CANCELLED',
} as const;
export type ShmoBookingState = (typeof ShmoBookingState)[keyof typeof ShmoBookingState];
