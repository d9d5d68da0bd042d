/*
 * Works out which ticket, if any, fits a trip: its type, its two ends and its start. The bus and
 * boat functions share one shape. Each first refuses trips with legs that cannot be sold, then
 * looks up the ends of the first and last vehicle leg, and lets toTicketInfo decide whether enough
 * was found. The caller passes in the vehicle legs and the start time, for which helpers stand
 * here too.
 */
import { formatISO } from 'date-fns/formatISO';
import type { FareProductTypeConfig, HarborConnectionOverride, TariffZone } from '@/core/configuration/types';
import { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import { addMinutes, secondsBetween } from '@/core/utils/dates';
import { toDestination } from '@/domain/transit/harbors/harborConnections';
import type { Harbor } from '@/domain/transit/harbors/types';
import { canSellCollabTicket, hasLegsWeCantSellTicketsFor } from '@/domain/transit/ticketsForLegs';
import type { Leg, LegPlace, TripPattern } from '@/domain/transit/tripTypes';
import type { SelectedTariffZone } from '@/features/purchase/types';

const BUS_AND_TRAM = [
  TransportSubmode.CityTram,
  TransportSubmode.ExpressBus,
  TransportSubmode.LocalBus,
  TransportSubmode.LocalTram,
  TransportSubmode.RegionalBus,
  TransportSubmode.ShuttleBus,
];
const BOAT = [TransportSubmode.HighSpeedPassengerService, TransportSubmode.HighSpeedVehicleService];

/** A ticket may run out while the traveller waits for longer than this. */
const LONGEST_WAIT_SECONDS = 3600;
const MINUTES_BEFORE_START = 5;

/** The ticket that fits a trip. */
export interface TripTicketInfo<Place> {
  fareProductTypeConfig: FareProductTypeConfig;
  fromPlace: Place;
  toPlace: Place;
  /** Nothing when the ticket should start at once. */
  ticketStartTime?: string;
}

/**
 * Keeps the order, so the first and last entries are the first and last vehicles, on which the
 * ticket functions rely.
 */
export const getNonHumanLegs = (legs: Leg[]) =>
  legs.filter(({ mode }) => mode !== Mode.Foot && mode !== Mode.Bicycle);

/**
 * The last leg has no next one and adds nothing to the sum.
 */
const getWaitTime = (leg: Leg, nextLeg: Leg | undefined) =>
  nextLeg ? secondsBetween(leg.expectedEndTime, nextLeg.expectedStartTime) : 0;

/**
 * Adds up all gaps between legs, and an hour exactly counts as too long. Gaps of 40 and 20 minutes
 * make 2400 + 1200 = 3600 seconds, which gives true.
 */
export const totalWaitTimeIsMoreThanAnHour = (legs: Leg[]) =>
  legs.reduce((seconds, leg, index) => seconds + getWaitTime(leg, legs[index + 1]), 0) >=
  LONGEST_WAIT_SECONDS;

/** A little before the first vehicle leaves by the timetable. Nothing when that is now or has been. */
export function calculateTicketStartTime([firstLeg]: Leg[]) {
  if (!firstLeg) return undefined;
  const startTime = addMinutes(firstLeg.aimedStartTime, -MINUTES_BEFORE_START);
  // For a departure at 10:00 the start is 09:55. Asked at 09:50 this returns 09:55; asked at 09:57
  // it returns undefined, and the ticket starts at once.
  return +startTime > Date.now() ? formatISO(startTime) : undefined;
}

/** A ticket for the zones from the first vehicle to the last. */
export function getTicketInfoForBus(
  tripPattern: TripPattern,
  vehicleLegs: Leg[],
  fareProductTypeConfigs: FareProductTypeConfig[],
  tariffZones: TariffZone[],
  ticketStartTime?: string,
): TripTicketInfo<SelectedTariffZone> | undefined {
  // A leg outside the list, such as a train, does not rule the trip out when the collaboration
  // ticket covers it.
  if (hasLegsWeCantSellTicketsFor(tripPattern, BUS_AND_TRAM) && !canSellCollabTicket(tripPattern)) {
    return undefined;
  }
  // With no vehicle legs both places are undefined, and so is the result. With a single leg it
  // supplies both ends.
  return toTicketInfo(
    fareProductTypeConfigs.find(({ type }) => type === 'single'),
    getTariffZoneWithMetadata(vehicleLegs[0]?.fromPlace, tariffZones),
    getTariffZoneWithMetadata(vehicleLegs.at(-1)?.toPlace, tariffZones),
    ticketStartTime,
  );
}

/** A ticket from harbour to harbour. */
export function getTicketInfoForBoat(
  tripPattern: TripPattern,
  vehicleLegs: Leg[],
  fareProductTypeConfigs: FareProductTypeConfig[],
  harbors: Harbor[],
  harborConnectionOverrides: HarborConnectionOverride[],
  ticketStartTime?: string,
): TripTicketInfo<Harbor> | undefined {
  if (hasLegsWeCantSellTicketsFor(tripPattern, BOAT)) return undefined;
  // Compares stop places, not quays, so any quay of a harbour will do.
  const findHarbor = (place?: LegPlace) => harbors.find(({ id }) => id === place?.quay?.stopPlace?.id);
  const from = findHarbor(vehicleLegs[0]?.fromPlace);
  const to = findHarbor(vehicleLegs.at(-1)?.toPlace);
  // The overrides depend on the pair of harbours, so the destination is only made when both are
  // found.
  return toTicketInfo(
    fareProductTypeConfigs.find(({ type }) => type === 'boat-single'),
    from,
    from && to && toDestination(to, from.id, harborConnectionOverrides),
    ticketStartTime,
  );
}

/**
 * All or nothing: a missing type or end gives undefined. Only the start time may be absent, as
 * that has a meaning of its own.
 */
const toTicketInfo = <Place>(
  fareProductTypeConfig: FareProductTypeConfig | undefined,
  fromPlace: Place | undefined,
  toPlace: Place | undefined,
  ticketStartTime: string | undefined,
) =>
  fareProductTypeConfig && fromPlace && toPlace
    ? { fareProductTypeConfig, fromPlace, toPlace, ticketStartTime }
    : undefined;

function getTariffZoneWithMetadata(
  place: LegPlace | undefined,
  tariffZones: TariffZone[],
): SelectedTariffZone | undefined {
  // With zones B, A in the configuration and a quay in A and B, this finds B.
  const zone = getFirstTariffZoneWeSellTicketFor(tariffZones, place?.quay?.tariffZones);
  return zone && { ...zone, resultType: 'zone', venueName: place?.name };
}

/** In the order of the configuration, not of the quay. */
const getFirstTariffZoneWeSellTicketFor = (tariffZones: TariffZone[], quayZones?: { id: string }[]) =>
  tariffZones.find((zone) => quayZones?.some(({ id }) => id === zone.id));
