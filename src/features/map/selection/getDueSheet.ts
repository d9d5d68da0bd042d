import type { PointFeature } from '@/core/map/types';
import { ShmoBookingState } from '@/domain/mobility/enums';
import type { AutoSelectRequest } from '@/domain/mobility/MapContext';
import type { MapItemKind } from '@/domain/mobility/mapItemKinds';
import type { ShmoBooking } from '@/domain/mobility/types';
import type { ButtonAction, MapChoice, MapSelectionAction } from '../types';

/** What can ask for the map's sheet. Nothing does while the traveller is elsewhere. */
export interface Situation {
  /** From another screen. */
  request?: AutoSelectRequest;
  trip?: ShmoBooking;
  /** How many sheets of buttons have been closed: a trip's sheet comes back after each. */
  closedButtonSheets: number;
  /** Missing where no map is drawn. */
  choice?: MapChoice;
  /** To what is chosen, in metres on foot. */
  distance?: number;
}

export type DueSheet =
  | { of: 'request'; request: AutoSelectRequest }
  | { of: 'trip'; trip: ShmoBooking }
  | { of: 'button'; action: ButtonAction }
  | { of: 'item'; kind: MapItemKind; feature: PointFeature }
  | { of: 'nothing' };

/**
 * The sheet that is due after a change. None is when nothing new asks for it: what the traveller has put away stays
 * away until they come back to the map, and what has ended keeps its sheet.
 */
export function getDueSheet(now: Situation, before: Situation): DueSheet | undefined {
  const { trip, choice } = now;
  const request = now.request === before.request ? undefined : now.request;
  if (request && isTripEnd(request)) return { of: 'request', request };

  const isTripBack =
    trip?.bookingId !== before.trip?.bookingId || now.closedButtonSheets !== before.closedButtonSheets;
  if (trip && isTripBack) return { of: 'trip', trip };
  if (request) return { of: 'request', request };

  if (!choice || (choice === before.choice && now.distance === before.distance)) return undefined;
  const { action, feature, kind } = choice;
  if (action && isForButton(action)) return { of: 'button', action };
  if (trip) return undefined;
  return feature && kind ? { of: 'item', kind, feature } : { of: 'nothing' };
}

export const isTripEnd = ({ shmoBookingState }: AutoSelectRequest) =>
  shmoBookingState === ShmoBookingState.FINISHED;

export const isForButton = (action: MapSelectionAction): action is ButtonAction =>
  action.source === 'filters-button' || action.source === 'external-map-button';
