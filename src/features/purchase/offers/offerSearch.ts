import { type AxiosError, isAxiosError } from 'axios';
import { getHttpErrorType } from '@/core/api/httpErrors';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { onlyUniques } from '@/core/utils/onlyUniques';
import type { OfferSearchKind, OfferSearchRequest } from '@/domain/ticketing/offerTypes';
import { searchOffers } from '@/domain/ticketing/ticketingApi';
import type { OfferErrorType, PurchaseSelection } from '../types';

export interface OfferSearch {
  kind: OfferSearchKind;
  request: OfferSearchRequest;
}

/** Nothing when there is nothing to price: nobody travels, a harbour is missing, or the trip is free. */
export function createOfferSearch(
  selection: PurchaseSelection,
  products: PreassignedFareProduct[],
  isOnBehalfOf: boolean,
): OfferSearch | undefined {
  const { zones, stopPlaces } = selection;
  const travellers = selection.userProfilesWithCount
    .filter(({ count }) => count)
    .map(({ userTypeString, count }) => ({ id: userTypeString, user_type: userTypeString, count }));
  if (travellers.length === 0) return undefined;

  const common = {
    is_on_behalf_of: isOnBehalfOf,
    travellers,
    products: products.map(({ id }) => id),
    travel_date: selection.travelDate,
  };
  if (stopPlaces) {
    const { from, to } = stopPlaces;
    if (!from || !to || to.isFree) return undefined;
    return { kind: 'stop-places', request: { from: from.id, to: to.id, ...common } };
  }
  if (zones) {
    const ids = [zones.from.id, zones.to.id].filter(onlyUniques);
    return { kind: 'zones', request: { zones: ids, ...common } };
  }
  return { kind: 'authority', request: common };
}

export const sendOfferSearch = ({ kind, request }: OfferSearch, signal: AbortSignal) =>
  searchOffers(kind, request, { signal, authWithIdToken: true, skipErrorLogging: isNotAvailableError });

/** The operator doesn't sell the product at the chosen time. That is an answer, not a fault. */
const isNotAvailableError = ({ response }: AxiosError) =>
  response?.status === 400 && response.data === 'NotAvailable';

export function getOfferErrorType(failure: unknown): OfferErrorType {
  if (isAxiosError(failure) && isNotAvailableError(failure)) return 'not-available';
  const type = getHttpErrorType(failure);
  return type === 'cancel' ? 'unknown' : type;
}
