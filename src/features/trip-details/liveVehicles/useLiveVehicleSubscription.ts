/*
 * Keeps the newest known position of one vehicle in state, fed by a websocket that useSubscription
 * holds open. Each message is parsed and checked before it replaces the vehicle, and a lost
 * connection only turns into an error after a delay.
 */
import { useState } from 'react';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { VehicleSchema } from '@/domain/transit/serviceJourneySchemas';
import type { VehicleWithPosition } from '@/domain/transit/serviceJourneyTypes';
import { settings } from '@/platform/settings';
import { withoutNulls } from '@/platform/withoutNulls';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { useSubscription } from './useSubscription';

interface LiveVehicleSubscription {
  serviceJourneyId?: string;
  /** Where the vehicle was when the map was opened. */
  vehicleWithPosition?: VehicleWithPosition;
  enabled: boolean;
  connectionIndicatorDebounceTimeInMs?: number;
}

/** The vehicle of a journey as it moves, and whether nothing has been heard of it for a while. */
export function useLiveVehicleSubscription({
  serviceJourneyId,
  vehicleWithPosition,
  enabled,
  connectionIndicatorDebounceTimeInMs = 3000,
}: LiveVehicleSubscription): [vehicle: VehicleWithPosition | undefined, isError: boolean] {
  // The prop only gives the first value; a later change to it does not reach the state.
  const [vehicle, setVehicle] = useState(vehicleWithPosition);
  const [isDisconnected, setIsDisconnected] = useState(false);
  const hasWaited = useDelayGate(connectionIndicatorDebounceTimeInMs, isDisconnected);

  useSubscription({
    url: serviceJourneyId && getSubscriptionUrl(serviceJourneyId),
    enabled,
    onMessage({ data }) {
      // Comes before the parsing, because even an unreadable message proves that the connection
      // works.
      setIsDisconnected(false);
      const newVehicle = readVehicle(data);
      if (newVehicle) setVehicle(newVehicle);
      else logToBugsnag('Unreadable live vehicle');
    },
    onError: () => setIsDisconnected(true),
  });

  // The flag is checked beside the gate, so that a message ends the error in the same render.
  return [vehicle, isDisconnected && hasWaited];
}

/** Follows the API's own address: https becomes wss. */
const getSubscriptionUrl = (serviceJourneyId: string) =>
  stringifyUrl(
    `${settings.operatorApiUrl.replace(/^http/, 'ws').replace(/\/$/, '')}/ws/v2/vehicles/service-journey/subscription`,
    toQueryString({ serviceJourneyId }),
  );

/**
 * Text such as "ping" makes JSON.parse throw; the catch turns that into undefined, and the caller
 * keeps the last good vehicle.
 */
function readVehicle(text: unknown): VehicleWithPosition | undefined {
  try {
    return VehicleSchema.parse(withoutNulls(JSON.parse(String(text))));
  } catch {
    return undefined;
  }
}
