import { Mode, type TransportSubmode } from '@/core/journey-planner/enums';
import { onlyUniques } from '@/core/utils/onlyUniques';
import type { Leg, LegPlace, TripPattern } from './tripTypes';

/** The operator itself. */
export const OWN_AUTHORITY_ID = 'ORV:Authority:2';

/** Where its tickets are good for trains as well. */
const ZONE_WITH_TRAINS = 'ORV:TariffZone:1';

const getZoneIds = ({ quay }: LegPlace) => quay?.tariffZones?.map(({ id }) => id) ?? [];
const isRide = ({ mode }: Leg) => mode !== Mode.Foot;
const isWithinZone = (zoneId: string) => (leg: Leg) =>
  getZoneIds(leg.fromPlace).includes(zoneId) && getZoneIds(leg.toPlace).includes(zoneId);

/** The tariff zones that the trip never leaves. */
export const withinZoneIds = (legs: Leg[]) =>
  legs
    .flatMap(({ fromPlace, toPlace }) => [...getZoneIds(fromPlace), ...getZoneIds(toPlace)])
    .filter(onlyUniques)
    .filter((zoneId) => legs.filter(isRide).every(isWithinZone(zoneId)));

/** Whether one ticket covers the trip although it goes by train. */
export const canSellCollabTicket = ({ legs }: Pick<TripPattern, 'legs'>) =>
  legs.some(({ mode }) => mode === Mode.Rail) && legs.filter(isRide).every(isWithinZone(ZONE_WITH_TRAINS));

/** Whether some ride belongs to others, or is of a kind that the app sells no tickets for. */
export const hasLegsWeCantSellTicketsFor = (
  { legs }: Pick<TripPattern, 'legs'>,
  subModesWeSellTicketsFor: readonly string[],
) =>
  legs.some(
    (leg) =>
      isRide(leg) &&
      leg.mode !== Mode.Bicycle &&
      (leg.authority?.id !== OWN_AUTHORITY_ID ||
        !leg.transportSubmode ||
        !subModesWeSellTicketsFor.includes(leg.transportSubmode)),
  );

export const canSellTicketsForSubMode = (
  subMode: TransportSubmode | undefined,
  subModesWeSellTicketsFor: readonly string[],
) => !subMode || subModesWeSellTicketsFor.includes(subMode);
