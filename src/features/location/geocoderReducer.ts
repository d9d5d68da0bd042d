import type { HttpErrorType } from '@/core/api/httpErrors';
import type { SearchLocation } from '@/core/location/types';
import { type GeocoderFeature, mapFeatureToLocation } from './location';

export interface GeocoderState {
  /** An empty list is a search without hits, null is no search. */
  locations: SearchLocation[] | null;
  isSearching: boolean;
  error?: HttpErrorType;
}

type GeocoderAction =
  | { type: 'SET_IS_SEARCHING' }
  | { type: 'SET_LOCATIONS'; locations: SearchLocation[] | null }
  | { type: 'SET_ERROR'; error: HttpErrorType };

export const initialGeocoderState: GeocoderState = { locations: null, isSearching: false };

export function geocoderReducer(state: GeocoderState, action: GeocoderAction): GeocoderState {
  switch (action.type) {
    case 'SET_IS_SEARCHING':
      return { locations: state.locations, isSearching: true };
    case 'SET_LOCATIONS':
      return { locations: action.locations, isSearching: false };
    case 'SET_ERROR':
      return { locations: null, isSearching: false, error: action.error };
  }
}

/**
 * Whether places for the text are on their way. A search that a newer one has replaced takes the list along, and the
 * sign that there is a search.
 */
export const isAwaitingPlaces = (text: string, { locations, isSearching, error }: GeocoderState) =>
  !!text && !error && (isSearching || !locations);

export const toLocations = (features: GeocoderFeature[]) => features.map(mapFeatureToLocation);
