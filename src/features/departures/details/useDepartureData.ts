import { useCallback } from 'react';
import { UnreadableAnswerError } from '@/core/api/UnreadableAnswerError';
import { useTranslation } from '@/core/translations/commons';
import { usePollableResource } from '@/core/utils/usePollableResource';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { getServiceJourneyWithEstimatedCalls } from '@/domain/transit/serviceJourneyApi';
import { type DepartureDetailsData, toDepartureDetails } from './departureDetails';

const nothing: DepartureDetailsData = { estimatedCallsWithMetadata: [], situations: [], notices: [] };
const noData: { departure?: ServiceJourneyDeparture; details: DepartureDetailsData } = { details: nothing };

/** A departure's whole journey as it is now. */
export function useDepartureData(
  departure: ServiceJourneyDeparture | undefined,
  pollingTimeInSeconds: number,
) {
  const { t } = useTranslation();
  // Each new function starts a new load.
  const fetch = useCallback(async () => {
    if (!departure) return noData;
    const { serviceJourneyId, serviceDate } = departure;
    const journey = await getServiceJourneyWithEstimatedCalls(serviceJourneyId, serviceDate);
    return { departure, details: toDepartureDetails(journey, departure, t) };
  }, [departure, t]);

  const [loaded, reload, isLoading, error] = usePollableResource(fetch, {
    initialValue: noData,
    pollingTimeInSeconds,
    pollOnFocus: true,
    disabled: !departure,
  });
  // What is still loaded of the previous departure must not show under the date of this one.
  const isKnown = loaded.departure === departure;
  // A lost connection is tried again soon, an answer that can't be read stays so.
  const isUnreadable = !isKnown && !isLoading && error instanceof UnreadableAnswerError;
  return { data: isKnown ? loaded.details : nothing, isLoading, isUnreadable, reload };
}
