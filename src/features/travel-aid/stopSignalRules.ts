import type { StopSignalButtonConfig, StopSignalModeAndSubmodes } from '@/core/configuration/types';
import { addMinutes, isBetween } from '@/core/utils/dates';
import type {
  ServiceJourneyCall,
  ServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyTypes';

/** Only the operator's own drivers get the signal. */
const OWN_AUTHORITY_ID = 'ORV:Authority:2';

/** Whether vehicles of this kind can be told to stop. */
export const isApplicableTransportMode = (
  modes: StopSignalModeAndSubmodes[],
  { transportMode, transportSubmode }: Partial<ServiceJourneyWithEstimatedCalls>,
) =>
  modes.some(
    ({ mode, submodes }) =>
      mode === transportMode &&
      (!submodes?.length || submodes.some((submode) => submode === transportSubmode)),
  );

/** Whether the traveller could send a stop signal for this call, if not now, then later. */
export const canGetStopSignal = (
  serviceJourney: ServiceJourneyWithEstimatedCalls,
  boardingCall: ServiceJourneyCall,
  { modes }: StopSignalButtonConfig,
) =>
  !boardingCall.actualDepartureTime &&
  isApplicableTransportMode(modes, serviceJourney) &&
  serviceJourney.line.authority?.id === OWN_AUTHORITY_ID;

/** Soon enough for the driver to know which bus is meant, early enough to brake. */
export const isStopSignalOpen = (
  { realtime, expectedArrivalTime }: ServiceJourneyCall,
  { activationWindowStartMinutesBefore, activationWindowEndMinutesBefore }: StopSignalButtonConfig,
) =>
  realtime &&
  !!expectedArrivalTime &&
  isBetween(
    new Date(),
    addMinutes(expectedArrivalTime, -activationWindowStartMinutesBefore),
    addMinutes(expectedArrivalTime, -activationWindowEndMinutesBefore),
  );
