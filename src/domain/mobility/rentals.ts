import type { MobilityOperator } from '@/core/configuration/types';
import { osName } from '@/platform/deviceInfo';
import type { FormFactor } from './enums';
import type { AvailableVehicles, MobilitySystem, MobilityVehicle } from './types';

/** A browser is led where Android is. */
const phone = osName === 'ios' ? 'ios' : 'android';

/** Opens a vehicle or station in its operator's own app. */
export const getRentalAppUri = (item: Pick<MobilityVehicle, 'rentalUris'> | null | undefined) =>
  item?.rentalUris?.[phone];

/** Where that app can be got. */
export const getAppStoreUri = (system: MobilitySystem | undefined) => system?.rentalApps?.[phone]?.storeUri;

/** How many vehicles of these kinds stand at a station. */
export const getAvailableVehicles = (
  available: AvailableVehicles[] | undefined,
  ...formFactors: FormFactor[]
) =>
  (available ?? [])
    .filter(({ vehicleType }) => formFactors.includes(vehicleType.formFactor))
    .reduce((sum, { count }) => sum + count, 0);

export const findOperatorBrandImageUrl = (operatorId: string, operators: MobilityOperator[]) =>
  operators.find(({ id }) => id === operatorId)?.brandAssets?.brandImageUrl;
