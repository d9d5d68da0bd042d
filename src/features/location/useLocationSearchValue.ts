import { useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import type { Location } from '@/core/location/types';
import type { JourneyHistoryEntry } from './HistoryStore';

/** What a picker answers: a place, or a journey from the history. */
export type LocationSearchValue = Location | { resultType: 'journey'; journeyData: JourneyHistoryEntry };

/** The place that the traveller picked for a parameter of this screen; the initial one until then. */
export function useLocationSearchValue(parameter: string, initialValue?: LocationSearchValue) {
  const { params } = useRoute();
  const value = (params as Record<string, LocationSearchValue | undefined> | undefined)?.[parameter];
  const [wasPicked, setWasPicked] = useState(value !== undefined);
  if (value && !wasPicked) setWasPicked(true);
  return value ?? (wasPicked ? undefined : initialValue);
}

/** The same where one place is wanted: a journey counts as where it starts. */
export function useOnlySingleLocation(parameter: string, initialValue?: Location): Location | undefined {
  const value = useLocationSearchValue(parameter, initialValue);
  // Screens load anew when they get another place, even an equal one.
  return useMemo(
    () => (value?.resultType === 'journey' ? toSearchLocation(value.journeyData[0]) : value),
    [value],
  );
}

const toSearchLocation = (place: JourneyHistoryEntry[0]): Location => ({ ...place, resultType: 'search' });
