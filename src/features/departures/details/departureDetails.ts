import { UnreadableAnswerError } from '@/core/api/UnreadableAnswerError';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import type { TranslatedText } from '@/core/translations/commons';
import type { Line, Notice, ServiceJourneyDeparture, Situation } from '@/domain/transit/callTypes';
import { getNoticesForServiceJourney } from '@/domain/transit/notices';
import type {
  ServiceJourneyCall,
  ServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyTypes';

export interface EstimatedCallWithMetadata extends ServiceJourneyCall {
  metadata: {
    /** Before the traveller gets on, while they ride, or after they have got off. */
    group: 'passed' | 'trip' | 'after';
    isStartOfServiceJourney: boolean;
    isEndOfServiceJourney: boolean;
    isStartOfGroup: boolean;
    isEndOfGroup: boolean;
  };
}

/** What is known of a departure: nothing yet, or all that a journey tells. */
export interface DepartureDetailsData {
  mode?: TransportMode;
  subMode?: TransportSubmode;
  publicCode?: string;
  title?: string;
  line?: Line;
  estimatedCallsWithMetadata: EstimatedCallWithMetadata[];
  situations: Situation[];
  notices: Notice[];
}

/** It throws when the journey does not call where the traveller would get on. */
export function toDepartureDetails(
  journey: ServiceJourneyWithEstimatedCalls,
  { fromStopPosition, toStopPosition }: ServiceJourneyDeparture,
  t: (text: TranslatedText) => string,
): DepartureDetailsData {
  const calls = addMetadataToEstimatedCalls(journey.estimatedCalls ?? [], fromStopPosition, toStopPosition);
  const boardingCall = calls.find(({ metadata }) => metadata.group === 'trip');
  if (!boardingCall) throw new UnreadableAnswerError('The journey has no call at the boarding position');
  return {
    mode: journey.transportMode,
    subMode: journey.transportSubmode,
    publicCode: journey.publicCode || journey.line.publicCode,
    title: formatDestinationDisplay(t, boardingCall.destinationDisplay),
    line: journey.line,
    estimatedCallsWithMetadata: calls,
    situations: [...boardingCall.situations].sort((a, b) => a.id.localeCompare(b.id)),
    notices: getNoticesForServiceJourney(journey, fromStopPosition),
  };
}

export function addMetadataToEstimatedCalls(
  calls: ServiceJourneyCall[],
  fromStopPosition: number,
  toStopPosition: number | undefined,
): EstimatedCallWithMetadata[] {
  let group: EstimatedCallWithMetadata['metadata']['group'] = 'passed';
  const groups = calls.map(({ stopPositionInPattern }) => {
    if (stopPositionInPattern === fromStopPosition) group = 'trip';
    const own = group;
    if (stopPositionInPattern === toStopPosition) group = 'after';
    return own;
  });
  return calls.map((call, index) => ({
    ...call,
    metadata: {
      group: groups[index]!,
      isStartOfServiceJourney: index === 0,
      isEndOfServiceJourney: index === calls.length - 1,
      isStartOfGroup: groups[index] !== groups[index - 1],
      isEndOfGroup: groups[index] !== groups[index + 1],
    },
  }));
}
