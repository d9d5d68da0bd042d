/*
 * Joins the translated names of the modes into one phrase with a capital first letter. With no
 * modes the result is an empty string.
 */
import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { onlyUniques } from '@/core/utils/onlyUniques';
import type { TransportModeEntry } from './transportModes';

/** All modes in words: "Bus, tram and boat". */
export function getTransportModeText(
  modes: readonly TransportModeEntry[] | undefined,
  t: (text: TranslatedText) => string,
) {
  // Filtered after the translation, so modes that differ but share a name are compared by that
  // name.
  const names = (modes ?? [])
    .map(({ mode, subMode }) => t(FareContractTexts.transportMode(mode, subMode)))
    .filter(onlyUniques);
  // `pop` also takes the last name off the list, so this must run before the join. Of bus, tram
  // and boat, "bus, tram" is left to join.
  const last = names.length > 1 ? ` ${t(dictionary.listConcatWord)} ${names.pop()}` : '';
  const text = names.join(', ') + last;
  return text.charAt(0).toUpperCase() + text.slice(1);
}
