import { FormFactor } from '@/domain/mobility/enums';
import { type AutoSelectRequest, AutoSelectableBottomSheetType } from '@/domain/mobility/MapContext';
import type { Asset } from '@/domain/mobility/types';

const { Scooter, Bicycle, BikeStation, CarStation } = AutoSelectableBottomSheetType;

type SheetTypes = Partial<Record<FormFactor, AutoSelectableBottomSheetType>>;

const vehicleSheets: SheetTypes = {
  [FormFactor.Scooter]: Scooter,
  [FormFactor.ScooterSeated]: Scooter,
  [FormFactor.ScooterStanding]: Scooter,
  [FormFactor.Bicycle]: Bicycle,
  [FormFactor.CargoBicycle]: Bicycle,
};
const stationSheets: SheetTypes = {
  [FormFactor.Bicycle]: BikeStation,
  [FormFactor.CargoBicycle]: BikeStation,
  [FormFactor.Car]: CarStation,
};

/** The map's sheet for what a code stands on. A vehicle at a station counts as the vehicle. */
export function findAssetSheet({
  id: vehicleId,
  stationId,
  formFactor,
}: Asset): AutoSelectRequest | undefined {
  const type = formFactor && (vehicleId ? vehicleSheets : stationSheets)[formFactor];
  const id = vehicleId || stationId;
  return type && id ? { type, id } : undefined;
}
