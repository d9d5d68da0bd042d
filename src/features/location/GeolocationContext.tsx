import { type PropsWithChildren, createContext, useCallback, useContext, useEffect, useReducer } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { Coordinates, GeoLocation } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useIntercomMetadata } from '@/core/utils/useIntercomMetadata';
import { useInterval } from '@/core/utils/useInterval';
import { useResubscribeToggle } from '@/core/utils/useResubscribeToggle';
import type { LocationPermission } from '@/platform/locationPermission';
import { type DevicePosition, getPosition, isLocationServiceOn, watchPosition } from '@/platform/position';
import {
  checkGeolocationPermission,
  requestGeolocationPermission,
  showBlockedLocationAlert,
} from './geolocationPermission';
import { type GeolocationState, geolocationReducer, initialGeolocationState } from './geolocationReducer';

const PAUSE_BETWEEN_TRIES_MS = 10 * ONE_SECOND_MS;

interface GeolocationContextState extends GeolocationState {
  /** Allowed, and the phone's location service is on. */
  locationIsAvailable: boolean;
  /** Nothing while the phone's location service is off. */
  requestLocationPermission: () => Promise<LocationPermission | undefined>;
  /** Where the traveller is or was last; nothing if that can't be found out. Never fails. */
  getCurrentCoordinates: (askIfBlocked?: boolean) => Promise<Coordinates | undefined>;
}

const GeolocationContext = createContext<GeolocationContextState | undefined>(undefined);

let lastCoordinates: Coordinates | undefined;

/** Where the traveller was last, for what stands outside the tree of screens. */
export const getCurrentCoordinatesGlobal = () => lastCoordinates && { ...lastCoordinates };

export function GeolocationContextProvider({ children }: PropsWithChildren) {
  const [state, dispatch] = useReducer(geolocationReducer, initialGeolocationState);
  const { status, locationEnabled, locationError } = state;
  const locationIsAvailable = status === 'granted' && locationEnabled;
  const isActive = useAppStateStatus() === 'active';
  const { t } = useTranslation();
  const { updateMetadata } = useIntercomMetadata();
  const { resubscribeToggle, resubscribe } = useResubscribeToggle();

  // Effects and screens run anew when one of the following functions changes.
  const takePosition = useCallback(
    (position: DevicePosition | null) => {
      const location = mapPositionToLocation(position, t(dictionary.myPosition));
      lastCoordinates = location?.coordinates;
      dispatch({ type: 'LOCATION_CHANGED', location });
    },
    [t],
  );

  /** Starts the watch anew, too: an error may have ended it. */
  const findPosition = useCallback(
    async (isPrecise = false) => {
      const position = await getPosition({ isPrecise });
      takePosition(position);
      resubscribe();
      return position;
    },
    [takePosition, resubscribe],
  );

  const requestLocationPermission = useCallback(async () => {
    if (!(await isLocationServiceOn())) {
      showBlockedLocationAlert();
      return undefined;
    }
    const newStatus = await requestGeolocationPermission();
    dispatch({ type: 'PERMISSION_CHANGED', status: newStatus, locationEnabled: true });
    return newStatus;
  }, []);

  const getCurrentCoordinates = useCallback(
    async (askIfBlocked = false) => {
      if (lastCoordinates) return lastCoordinates;
      if (status === 'blocked' && !askIfBlocked) return undefined;
      const findCoordinates = async () => {
        if (status !== 'granted' && (await requestLocationPermission()) !== 'granted') return undefined;
        return toCoordinates(await findPosition(true));
      };
      return findCoordinates().catch(async (error) => {
        await explainPositionError(error).then(dispatch, notifyBugsnag);
        return undefined;
      });
    },
    [status, requestLocationPermission, findPosition],
  );

  // The permission and the location service may have changed while the app was away.
  useEffect(() => {
    if (!isActive) return;
    readAvailability().then(
      (availability) => dispatch({ type: 'PERMISSION_CHANGED', ...availability }),
      notifyBugsnag,
    );
  }, [isActive]);

  useEffect(() => {
    if (!isActive) return;
    if (!locationIsAvailable) return takePosition(null);
    return watchPosition(takePosition, (error) => {
      explainPositionError(error).then(dispatch, notifyBugsnag);
    });
  }, [isActive, locationIsAvailable, takePosition, resubscribeToggle]);

  useInterval(
    () =>
      findPosition()
        .catch(async (error) => dispatch(await explainPositionError(error)))
        .catch(notifyBugsnag),
    [],
    PAUSE_BETWEEN_TRIES_MS,
    !isActive || !locationError,
  );

  useEffect(() => {
    if (status) updateMetadata({ 'Orv-App-Location-Status': status });
  }, [status, updateMetadata]);

  return (
    <GeolocationContext
      value={{ ...state, locationIsAvailable, requestLocationPermission, getCurrentCoordinates }}
    >
      {children}
    </GeolocationContext>
  );
}

export function useGeolocationContext() {
  const state = useContext(GeolocationContext);
  if (!state) throw new Error('useGeolocationState must be used within a GeolocationContextProvider');
  return state;
}

const toCoordinates = ({ coords: { latitude, longitude } }: DevicePosition): Coordinates => ({
  latitude,
  longitude,
});

function mapPositionToLocation(position: DevicePosition | null, name: string): GeoLocation | null {
  if (!position) return null;
  const coordinates = toCoordinates(position);
  const id = `geo-${coordinates.latitude}-${coordinates.longitude}`;
  return { resultType: 'geolocation', id, name, coordinates };
}

async function readAvailability() {
  const [status, locationEnabled] = await Promise.all([checkGeolocationPermission(), isLocationServiceOn()]);
  return { status, locationEnabled };
}

/** A failure may only show that the position is no longer to be had. */
async function explainPositionError(locationError: unknown) {
  const availability = await readAvailability();
  return availability.status === 'granted' && availability.locationEnabled
    ? ({ type: 'LOCATION_ERROR', locationError } as const)
    : ({ type: 'PERMISSION_CHANGED', ...availability } as const);
}
