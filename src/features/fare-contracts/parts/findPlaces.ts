import type { FareProductTypeConfig, PreassignedFareProduct, TariffZone } from '@/core/configuration/types';
import { isDefined } from '@/core/utils/isDefined';
import { type FareContract, TravelRightDirection } from '@/domain/ticketing/types';

/** What a purchase that can be repeated tells of its places. */
export interface RepeatablePurchase {
  preassignedFareProduct: PreassignedFareProduct;
  fromTariffZone?: TariffZone;
  toTariffZone?: TariffZone;
  direction?: TravelRightDirection;
  /** The ids of two harbours. */
  pointToPointValidity?: { fromPlace: string; toPlace: string };
}

export type Places =
  | { kind: 'school'; schoolName: string }
  | { kind: 'harbors'; startPointRef: string; endPointRef?: string; direction: TravelRightDirection }
  | { kind: 'zones'; tariffZoneRefs: string[] };

const { Both, Forwards } = TravelRightDirection;

/** Where a ticket is valid, as far as it is to be shown. */
export function findPlacesOfTicket(
  { travelRights: [travelRight] }: FareContract,
  config?: FareProductTypeConfig,
): Places | undefined {
  const { schoolName, tariffZoneRefs = [], startPointRef, endPointRef, direction } = travelRight!;
  if (schoolName) return { kind: 'school', schoolName };
  return choose(config, tariffZoneRefs, {
    startPointRef,
    endPointRef,
    direction: direction ?? (tariffZoneRefs.length > 0 ? Both : Forwards),
  });
}

export function findPlacesOfPurchase(
  { fromTariffZone, toTariffZone, direction, pointToPointValidity }: RepeatablePurchase,
  config?: FareProductTypeConfig,
) {
  const zones = fromTariffZone ? [fromTariffZone, toTariffZone].filter(isDefined) : [];
  return choose(
    config,
    zones.map(({ id }) => id),
    {
      startPointRef: pointToPointValidity?.fromPlace,
      endPointRef: pointToPointValidity?.toPlace,
      direction: direction ?? (fromTariffZone?.id === toTariffZone?.id ? Forwards : Both),
    },
  );
}

function choose(
  config: FareProductTypeConfig | undefined,
  tariffZoneRefs: string[],
  harbors: { startPointRef?: string; endPointRef?: string; direction: TravelRightDirection },
): Places | undefined {
  if (config?.configuration.zoneSelectionMode === 'none') return;
  const { startPointRef } = harbors;
  if (startPointRef) return { kind: 'harbors', ...harbors, startPointRef };
  return tariffZoneRefs.length > 0 ? { kind: 'zones', tariffZoneRefs } : undefined;
}
