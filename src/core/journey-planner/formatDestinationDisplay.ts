import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import type { DestinationDisplay } from '@/features/favorites/types';

/** "Sentrum via Torget, Kaia og Skolen" */
export function formatDestinationDisplay(
  t: (text: TranslatedText) => string,
  destinationDisplay: DestinationDisplay | undefined,
) {
  if (!destinationDisplay) return undefined;
  const { frontText = '', via = [] } = destinationDisplay;
  if (via.length === 0) return frontText;
  const places = [via.slice(0, -1).join(', '), via.at(-1)].filter(Boolean);
  return `${frontText} ${t(dictionary.via)} ${places.join(` ${t(dictionary.listConcatWord)} `)}`;
}
