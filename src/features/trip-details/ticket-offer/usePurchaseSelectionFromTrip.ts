/*
 * Turns a found trip into a purchase selection, or into undefined when there is nothing to sell.
 * Settings and toggles are checked first, then the legs; after that a bus ticket is tried before a
 * boat ticket, and the ticket info goes through the builder. The places in the built selection are
 * compared with those asked for, and a mismatch gives undefined. An exception on the way ends as
 * undefined too, with its text reported from an effect.
 */
import { useEffect } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useClockReading } from '@/core/utils/useClockReading';
import type { Harbor } from '@/domain/transit/harbors/types';
import { useHarbors } from '@/domain/transit/harbors/useHarbors';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { usePurchaseSelectionBuilder } from '@/features/purchase/selection/usePurchaseSelectionBuilder';
import type { PurchaseSelection, SelectedTariffZone } from '@/features/purchase/types';
import {
  type TripTicketInfo,
  calculateTicketStartTime,
  getNonHumanLegs,
  getTicketInfoForBoat,
  getTicketInfoForBus,
  totalWaitTimeIsMoreThanAnHour,
} from './ticketInfo';

type Builder = ReturnType<typeof usePurchaseSelectionBuilder>;

/** The ticket that covers the whole trip, ready to buy; nothing when the operator sells none. */
export function usePurchaseSelectionFromTrip(tripPattern: TripPattern): PurchaseSelection | undefined {
  const { enable_ticketing: isTicketingEnabled, must_upgrade_ticketing: mustUpgrade } =
    useRemoteConfigContext();
  const { isFromTravelSearchToTicketEnabled, isFromTravelSearchToTicketBoatEnabled } =
    useFeatureTogglesContext();
  const { fareProductTypeConfigs, tariffZones, harborConnectionOverrides } =
    useFirestoreConfigurationContext();
  const { data: harbors } = useHarbors();
  const builder = usePurchaseSelectionBuilder();
  const vehicleLegs = getNonHumanLegs(tripPattern.legs);
  const startTime = useClockReading(() => calculateTicketStartTime(vehicleLegs));

  // The early returns sit inside this callback, so the hooks above and the effect below still run
  // in the same order on every render, as React requires.
  const { selection, failure } = attempt(() => {
    if (!isTicketingEnabled || mustUpgrade || !isFromTravelSearchToTicketEnabled) return undefined;
    if (vehicleLegs.length === 0 || totalWaitTimeIsMoreThanAnHour(tripPattern.legs)) return undefined;

    const common = [tripPattern, vehicleLegs, fareProductTypeConfigs] as const;
    const busTicket = getTicketInfoForBus(...common, tariffZones, startTime);
    // A bus ticket settles the matter: if its zones don't survive the builder, the result is
    // undefined and no boat ticket is tried.
    if (busTicket) return selectZones(builder, busTicket);
    if (!isFromTravelSearchToTicketBoatEnabled) return undefined;
    const boatTicket = getTicketInfoForBoat(...common, harbors, harborConnectionOverrides, startTime);
    return boatTicket && selectHarbors(builder, boatTicket);
  });

  // One report, although each redraw tries again.
  useEffect(() => {
    if (failure) notifyBugsnag(new Error(failure));
  }, [failure]);

  return selection;
}

function attempt(select: () => PurchaseSelection | undefined) {
  try {
    return { selection: select() };
  } catch (error) {
    // Kept as text because the effect compares its dependency by value; a new Error object from
    // each render would count as a change and be reported again.
    return { failure: String(error) };
  }
}

// The builder passes over what a product does not allow, and would sell a ticket for other places.

function selectZones(builder: Builder, ticket: TripTicketInfo<SelectedTariffZone>) {
  const { fareProductTypeConfig, fromPlace, toPlace, ticketStartTime } = ticket;
  const selection = builder
    .forType(fareProductTypeConfig.type)
    .fromZone(fromPlace)
    .toZone(toPlace)
    .date(ticketStartTime)
    .build();
  // A selection without zones is accepted, since the wanted places stand in for the missing ones.
  // If A to B was asked for and the selection holds A to A, the second comparison fails and
  // nothing is offered.
  const { from, to } = selection.zones ?? { from: fromPlace, to: toPlace };
  return from.id === fromPlace.id && to.id === toPlace.id ? selection : undefined;
}

function selectHarbors(builder: Builder, ticket: TripTicketInfo<Harbor>) {
  const { fareProductTypeConfig, fromPlace, toPlace, ticketStartTime } = ticket;
  const selection = builder
    .forType(fareProductTypeConfig.type)
    .fromStopPlace(fromPlace)
    .toStopPlace(toPlace)
    .date(ticketStartTime)
    .build();
  // Stricter than for zones: without stop places both ids are undefined, differ from the harbors'
  // ids, and the selection is dropped.
  const { from, to } = selection.stopPlaces ?? {};
  return from?.id === fromPlace.id && to?.id === toPlace.id ? selection : undefined;
}
