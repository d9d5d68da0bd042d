import { expect, test } from 'vitest';
import type { TranslatedText } from '@/core/translations/commons';
import { getTransportModeText } from './getTransportModeText';
import { chooseBoxes } from './TransportationIconBoxList';
import { getTransportColorName } from './transportModes';

const entries = (...modes: string[]) =>
  modes.map((text) => {
    const [mode = '', subMode] = text.split('/');
    return { mode, subMode };
  });

test.each([
  [entries(), ''],
  [entries('bus'), 'Buss'],
  [entries('bus', 'coach', 'tram'), 'Buss og trikk'],
  [entries('bus', 'tram', 'water/highSpeedPassengerService'), 'Buss, trikk og hurtigbåt'],
])('modes in words: %o', (modes, text) => {
  expect(getTransportModeText(modes, ({ nb }: TranslatedText) => nb)).toBe(text);
});

test.each([
  { modes: entries('bus/localBus', 'bus/regionalBus', 'coach'), max: 2, shown: ['bus'], hiddenCount: 0 },
  { modes: entries('bus', 'tram'), max: 2, shown: ['bus', 'tram'], hiddenCount: 0 },
  { modes: entries('bus', 'tram', 'rail', 'water'), max: 2, shown: ['bus'], hiddenCount: 3 },
  { modes: entries('bus', 'tram'), max: 1, shown: [], hiddenCount: 2 },
])('$modes.length modes in $max boxes', ({ modes, max, shown, hiddenCount }) => {
  const choice = chooseBoxes(modes, max);
  expect(choice.boxes.map(({ mode }) => mode)).toEqual(shown);
  expect(choice.hiddenCount).toBe(hiddenCount);
});

test.each([
  ['water', undefined, true, 'flexible'],
  ['bus', 'airportLinkBus', false, 'airportExpress'],
  ['bus', 'nightBus', false, 'region'],
  ['coach', 'localBus', false, 'city'],
  ['metro', undefined, false, 'train'],
  [undefined, undefined, false, 'other'],
] as const)('%s %s (flexible: %s) is drawn in the colour %s', (mode, subMode, isFlexible, colour) => {
  expect(getTransportColorName(mode, subMode, isFlexible)).toBe(colour);
});
