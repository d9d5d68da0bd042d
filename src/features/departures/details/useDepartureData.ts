import { useCallback } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { usePollableResource } from '@/core/utils/usePollableResource';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { getServiceJourneyWithEstimatedCalls } from '@/domain/transit/serviceJourneyApi';
import { type DepartureDetailsData, toDepartureDetails } from './departureDetails';

const nothing: DepartureDetailsData = { estimatedCallsWithMetadata: [], situations: [], notices: [] };

/** A departure's whole journey as it is now. That of the last departure stays until the next one's has come. */
export function useDepartureData(
  departure: ServiceJourneyDeparture | undefined,
  pollingTimeInSeconds: number,
): [data: DepartureDetailsData, isLoading: boolean] {
  const { t } = useTranslation();
  // Each new function starts a new load.
  const fetch = useCallback(async () => {
    if (!departure) return nothing;
    const { serviceJourneyId, serviceDate } = departure;
    const journey = await getServiceJourneyWithEstimatedCalls(serviceJourneyId, serviceDate);
    return toDepartureDetails(journey, departure, t);
  }, [departure, t]);

  const [data, , isLoading] = usePollableResource(fetch, {
    initialValue: nothing,
    pollingTimeInSeconds,
    pollOnFocus: true,
    disabled: !departure,
  });
  return [data, isLoading];
}
