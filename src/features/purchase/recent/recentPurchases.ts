import type { Configuration } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById, isProductSellableInApp } from '@/core/configuration/referenceData';
import type { FareProductTypeConfig, HarborConnectionOverride } from '@/core/configuration/types';
import { enumFromString } from '@/core/utils/enumFromString';
import { isDefined } from '@/core/utils/isDefined';
import { onlyUniquesBasedOnField } from '@/core/utils/onlyUniques';
import type { BackendRecentFareContract } from '@/domain/ticketing/offerTypes';
import { TravelRightDirection, type UserProfileWithCount } from '@/domain/ticketing/types';
import { toDestination } from '@/domain/transit/harbors/harborConnections';
import type { Harbor } from '@/domain/transit/harbors/types';
import type { RepeatablePurchase } from '@/features/fare-contracts/parts/findPlaces';
import type { createEmptyBuilder } from '../selection/purchaseSelectionBuilder';

const MAX_SHOWN = 3;

/** A purchase that can be made again as it was. */
export interface RecentFareContractEntry extends RepeatablePurchase {
  /** The same for purchases of the same. */
  id: string;
  fareProductTypeConfig: FareProductTypeConfig;
  userProfilesWithCount: UserProfileWithCount[];
}

type ReferenceData = Pick<
  Configuration,
  'preassignedFareProducts' | 'fareProductTypeConfigs' | 'tariffZones' | 'userProfiles'
>;
type Builder = ReturnType<typeof createEmptyBuilder>;

/** The last different purchases, the newest first. */
export const mapRecentPurchases = (
  purchases: BackendRecentFareContract[],
  referenceData: ReferenceData,
  builder: Builder,
) =>
  [...purchases]
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .map((purchase) => toEntry(purchase, referenceData, builder))
    .filter(isDefined)
    .filter(onlyUniquesBasedOnField<RecentFareContractEntry>('id'))
    .slice(0, MAX_SHOWN);

function toEntry(
  { products, users, zones = [], point_to_point_validity, direction }: BackendRecentFareContract,
  { preassignedFareProducts, fareProductTypeConfigs, tariffZones, userProfiles }: ReferenceData,
  builder: Builder,
): RecentFareContractEntry | undefined {
  const product = preassignedFareProducts.find(({ id }) => id === products[0]);
  const fareProductTypeConfig = fareProductTypeConfigs.find(({ type }) => type === product?.type);
  if (!product || !fareProductTypeConfig || !isProductSellableInApp(product)) return undefined;

  const travellers = userProfiles
    .map((profile) => ({ ...profile, count: Number.parseInt(String(users[profile.id]), 10) }))
    .filter(({ count }) => count > 0);
  if (travellers.length === 0) return undefined;

  const zoneIds = [zones[0], zones.at(-1)].filter(isDefined);
  const [fromTariffZone, toTariffZone] = zoneIds.map((id) => findReferenceDataById(tariffZones, id));
  const { fromPlace, toPlace } = point_to_point_validity ?? {};
  const entry = {
    id: JSON.stringify([
      product.id,
      fromPlace ?? fromTariffZone?.id,
      toPlace ?? toTariffZone?.id,
      travellers.map(({ id, count }) => [id, count]),
    ]),
    preassignedFareProduct: product,
    fareProductTypeConfig,
    fromTariffZone,
    toTariffZone,
    pointToPointValidity: point_to_point_validity,
    direction: enumFromString(TravelRightDirection, direction),
    userProfilesWithCount: travellers,
  };
  return canBeRepeated(entry, zoneIds, builder) ? entry : undefined;
}

/** The builder passes over what is no longer for sale, and so would open something else than the traveller pressed. */
function canBeRepeated(entry: RecentFareContractEntry, zoneIds: string[], builder: Builder) {
  try {
    const { zones, userProfilesWithCount } = repeatPurchase(entry, builder);
    const selectedZoneIds = zones && [zones.from.id, zones.to.id];
    return (
      entry.userProfilesWithCount.every(({ id }) => userProfilesWithCount.some((other) => other.id === id)) &&
      (!selectedZoneIds || zoneIds.every((id, side) => id === selectedZoneIds[side]))
    );
  } catch {
    return false;
  }
}

/** Selects what was bought. Harbours that are not known are left for the traveller to choose. */
export function repeatPurchase(
  {
    preassignedFareProduct: product,
    userProfilesWithCount,
    fromTariffZone,
    toTariffZone,
    pointToPointValidity,
  }: RecentFareContractEntry,
  builder: Builder,
  harbors: Harbor[] = [],
  harborConnectionOverrides: HarborConnectionOverride[] = [],
) {
  const repeated = builder.forType(product.type).product(product).userProfiles(userProfilesWithCount);
  if (fromTariffZone) repeated.fromZone({ ...fromTariffZone, resultType: 'zone' });
  if (toTariffZone) repeated.toZone({ ...toTariffZone, resultType: 'zone' });

  const from = harbors.find(({ id }) => id === pointToPointValidity?.fromPlace);
  const to = harbors.find(({ id }) => id === pointToPointValidity?.toPlace);
  if (from) repeated.fromStopPlace(from);
  if (from && to) repeated.toStopPlace(toDestination(to, from.id, harborConnectionOverrides));
  return repeated.build();
}
