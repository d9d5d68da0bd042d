import { useEffect, useRef, useState } from 'react';
import type { Coordinates } from '@/core/location/types';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { initViolationsReporting } from '@/domain/mobility/mobilityApi';
import type { ParkingViolation, ViolationsReportingProvider } from '@/domain/mobility/types';
import { useGeolocationContext } from '@/features/location/GeolocationContext';

interface ReportingData {
  parkingViolationsState:
    | 'loading'
    | 'success'
    | 'violationsReportingDataError'
    | 'locationRequirementNotMet';
  coordinates?: Coordinates;
  violations: ParkingViolation[];
  providers: ViolationsReportingProvider[];
}

const nothing = { violations: [], providers: [] };
const loading: ReportingData = { ...nothing, parkingViolationsState: 'loading' };
const withoutPosition: ReportingData = { ...nothing, parkingViolationsState: 'locationRequirementNotMet' };

/** A phone may look for its position for ever. Once it has it, the report goes on by itself. */
const LONGEST_SILENCE_MS = 10 * ONE_SECOND_MS;

/** What a report needs: where the traveller stands, what can be wrong there, and whose vehicles there are. */
export function useParkingViolations() {
  const { status, getCurrentCoordinates } = useGeolocationContext();
  const [loaded, setLoaded] = useState<{ data: ReportingData; askedWith: unknown }>();
  const hasAskedRef = useRef(false);

  // The function is a new one when the traveller has allowed or forbidden the position: all starts anew then.
  useEffect(() => {
    let isNewest = true;
    // Whoever has just said no is not asked again.
    const mayAsk = status === 'granted' || !hasAskedRef.current;
    hasAskedRef.current = true;
    const show = (data: ReportingData) => {
      if (isNewest) setLoaded({ data, askedWith: getCurrentCoordinates });
    };
    const load = async () => {
      const timer = setTimeout(() => show(withoutPosition), LONGEST_SILENCE_MS);
      const coordinates = mayAsk ? await getCurrentCoordinates(true) : undefined;
      clearTimeout(timer);
      show(await loadReportingData(coordinates));
    };
    void load();
    return () => {
      isNewest = false;
    };
  }, [status, getCurrentCoordinates]);

  const data = loaded?.askedWith === getCurrentCoordinates ? loaded.data : loading;
  return { ...data, isLoading: data === loading };
}

async function loadReportingData(coordinates?: Coordinates): Promise<ReportingData> {
  if (!coordinates) return withoutPosition;
  try {
    const { latitude, longitude } = coordinates;
    const answer = await initViolationsReporting({ lat: String(latitude), lng: String(longitude) });
    return { ...nothing, ...answer, coordinates, parkingViolationsState: 'success' };
  } catch (error) {
    console.warn('Failed to load what a parking report needs', error);
    return { ...nothing, coordinates, parkingViolationsState: 'violationsReportingDataError' };
  }
}
