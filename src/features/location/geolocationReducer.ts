import type { GeoLocation } from '@/core/location/types';
import type { LocationPermission } from '@/platform/locationPermission';

export interface GeolocationState {
  /** Null until it has been read. */
  status: LocationPermission | null;
  /** Whether the phone's location service is on. */
  locationEnabled: boolean;
  location: GeoLocation | null;
  /** Why the last try to find the position failed. */
  locationError: unknown;
}

export type GeolocationAction =
  | { type: 'PERMISSION_CHANGED'; status: LocationPermission; locationEnabled: boolean }
  | { type: 'LOCATION_CHANGED'; location: GeoLocation | null }
  | { type: 'LOCATION_ERROR'; locationError: unknown };

export const initialGeolocationState: GeolocationState = {
  status: null,
  locationEnabled: false,
  location: null,
  locationError: null,
};

export function geolocationReducer(state: GeolocationState, action: GeolocationAction): GeolocationState {
  switch (action.type) {
    case 'PERMISSION_CHANGED':
      return {
        ...state,
        status: action.status,
        locationEnabled: action.locationEnabled,
        locationError: null,
      };
    case 'LOCATION_CHANGED':
      return { ...state, location: action.location, locationError: null };
    case 'LOCATION_ERROR':
      return { ...state, locationError: action.locationError };
  }
}
