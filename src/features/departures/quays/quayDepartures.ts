import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import type { TranslatedText } from '@/core/translations/commons';
import type { EstimatedCall, Quay } from '@/domain/transit/callTypes';
import { comparePublicCodes } from './comparePublicCodes';

export const getDeparturesForQuay = (calls: EstimatedCall[] | null, { id }: Pick<Quay, 'id'>) =>
  (calls ?? []).filter((call) => call.quay.id === id);

/** Lines by number, and the variations of one by where they go. */
export function compareByLineNameAndDesc(
  t: (text: TranslatedText) => string,
  a: EstimatedCall,
  b: EstimatedCall,
) {
  const byCode = comparePublicCodes(a.serviceJourney.line.publicCode, b.serviceJourney.line.publicCode);
  if (byCode) return byCode;
  const destinationA = formatDestinationDisplay(t, a.destinationDisplay);
  const destinationB = formatDestinationDisplay(t, b.destinationDisplay);
  if (!destinationA || !destinationB) return Number(!destinationA) - Number(!destinationB);
  return destinationA.localeCompare(destinationB);
}
