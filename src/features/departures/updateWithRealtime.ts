import type {
  DeparturesRealtimeData,
  EstimatedCall,
  QuayGroup,
  StopPlaceGroup,
} from '@/domain/transit/callTypes';
import { isValidDeparture, isValidDepartureTime } from './departureValidity';

/** Takes over new expected times and drops what has left. */
export function updateDeparturesWithRealtimeV2(
  calls: EstimatedCall[],
  realtimeData?: DeparturesRealtimeData,
) {
  if (!realtimeData) return calls;
  return calls
    .filter(({ expectedDepartureTime }) => isValidDepartureTime(expectedDepartureTime))
    .map((call) => {
      const { timeData } = realtimeData[call.quay.id]?.departures[call.serviceJourney.id] ?? {};
      if (!timeData) return call;
      const { expectedDepartureTime, realtime } = timeData;
      return { ...call, expectedDepartureTime, realtime };
    })
    .sort((a, b) => compareTexts(a.expectedDepartureTime, b.expectedDepartureTime));
}

const compareTexts = (a: string, b: string) => (a === b ? 0 : a < b ? -1 : 1);

/** The same for favourite departures, which keep their order. */
export const updateStopsWithRealtime = (
  groups: StopPlaceGroup[],
  realtimeData?: DeparturesRealtimeData,
): StopPlaceGroup[] =>
  groups.map((group) => ({
    ...group,
    quays: group.quays.map((quayGroup) => updateQuayGroup(quayGroup, realtimeData)),
  }));

function updateQuayGroup({ quay, group }: QuayGroup, realtimeData?: DeparturesRealtimeData): QuayGroup {
  const realtimeDepartures = realtimeData?.[quay.id]?.departures;
  const updatedGroup = group.map(({ lineInfo, departures }) => ({
    lineInfo,
    departures: departures.filter(isValidDeparture).map((departure) => {
      const { timeData } = realtimeDepartures?.[departure.serviceJourneyId] ?? {};
      // The same journey may call at a quay twice.
      if (timeData?.aimedDepartureTime !== departure.aimedTime) return departure;
      return { ...departure, time: timeData.expectedDepartureTime, realtime: timeData.realtime };
    }),
  }));
  return { quay, group: updatedGroup };
}
