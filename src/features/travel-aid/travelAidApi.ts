import { post } from '@/core/api/requests';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';

export interface StopSignalRequest {
  serviceJourneyId: string;
  quayId: string;
  serviceDate: string;
}

/** Tells the driver that somebody with extra needs waits at this stop. */
export const sendStopSignal = (request: StopSignalRequest) =>
  post('journey/v1/signal/stop', request, {
    authWithIdToken: true,
    // The bus won't wait: the traveller must know while there is time for another try.
    timeout: 15 * ONE_SECOND_MS,
  });
