import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';

type SentStopSignal = Pick<ServiceJourneyDeparture, 'serviceJourneyId' | 'fromStopPosition' | 'serviceDate'>;

export function createSentStopSignalsCache() {
  const sent: SentStopSignal[] = [];
  return {
    addSent({ serviceJourneyId, fromStopPosition, serviceDate }: SentStopSignal) {
      sent.push({ serviceJourneyId, fromStopPosition, serviceDate });
    },
    hasSent: (departure: SentStopSignal) =>
      sent.some(
        ({ serviceJourneyId, fromStopPosition, serviceDate }) =>
          serviceJourneyId === departure.serviceJourneyId &&
          fromStopPosition === departure.fromStopPosition &&
          serviceDate === departure.serviceDate,
      ),
  };
}

/** Those of this run of the app. */
export const sentStopSignals = createSentStopSignalsCache();
