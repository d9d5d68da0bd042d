import { describe, expect, test, vi } from 'vitest';
import { type Rule, RuleOperator, type RuleVariables, checkRules } from './checkRules';
import { isWithinTimeRange } from './isWithinTimeRange';
import { isForThisApp, mapToLanguageAndTexts, mapToMillis, mapToRules } from './publishedFields';

vi.mock('@/platform/deviceInfo', () => ({ osName: 'ios', appVersion: '1.66' }));

const { equalTo, notEqualTo, greaterThan, lessThanOrEqualTo, contains, notContains, onlyContains } =
  RuleOperator;

test.each<[RuleVariables[string], RuleOperator, Rule['value'], boolean]>([
  ['1', equalTo, 1, false],
  [null, equalTo, null, true],
  [undefined, equalTo, null, false],
  [undefined, notEqualTo, 'bus', false],
  [['rail'], notEqualTo, 'bus', false],
  ['10', greaterThan, '9', false],
  ['12', greaterThan, 10, true],
  ['twelve', greaterThan, 10, false],
  ['twelve', lessThanOrEqualTo, 10, false],
  [true, greaterThan, 0, false],
  [['bus', 'rail'], contains, 'rail', true],
  ['rail', contains, 'rail', false],
  [[], notContains, 'rail', true],
  [undefined, notContains, 'rail', false],
  [[], onlyContains, 'bus', true],
  [['bus', 'rail'], onlyContains, 'bus', false],
  ['bus', onlyContains, 'bus', false],
])('%j %s %j: %s', (variable, operator, value, holds) => {
  expect(checkRules([{ variable: 'it', operator, value }], { it: variable })).toBe(holds);
});

const holding = { variable: 'mode', operator: equalTo, value: 'bus' };
const failing = { variable: 'zone', operator: notEqualTo, value: 'A' };

test.each<[string, Rule[], boolean]>([
  ['no rules', [], true],
  [
    'one of a group',
    [
      { ...failing, groupId: 'a' },
      { ...holding, groupId: 'a' },
    ],
    true,
  ],
  [
    'none of a second group',
    [
      { ...holding, groupId: 'a' },
      { ...failing, groupId: 'b' },
    ],
    false,
  ],
  ['a group, but not the rule beside it', [failing, { ...holding, groupId: 'a' }], false],
  ['not a rule in a group without a name', [{ ...failing, groupId: '' }], false],
])('%s holds', (_name, rules, isShown) => {
  expect(checkRules(rules, { mode: 'bus' })).toBe(isShown);
});

test('the first and the last moment are within a time range', () => {
  const range = { startDate: 10, endDate: 20 };
  expect([9, 10, 20, 21].map((now) => isWithinTimeRange(range, now))).toEqual([false, true, true, false]);
  expect(isWithinTimeRange({}, Date.now())).toBe(true);
});

describe('what documents hold', () => {
  test('odd rules are left out, and other fields of good ones', () => {
    const rules = [
      { ...holding, comment: 'For buses' },
      null,
      { ...holding, operator: 'like' },
      { ...holding, value: ['bus'] },
      { ...holding, groupId: null },
      { variable: 'mode', operator: 'equalTo' },
    ];
    expect(mapToRules(rules)).toEqual([holding]);
    expect(mapToRules({ 0: holding })).toEqual([]);
  });

  test('texts need a language of the app', () => {
    const texts = [{ lang: 'nob', value: 'Hei', note: '' }, { lang: 'en', value: 'Hi' }, null];
    expect(mapToLanguageAndTexts(texts)).toEqual([{ lang: 'nob', value: 'Hei' }]);
    expect(mapToLanguageAndTexts([])).toEqual([]);
    expect(mapToLanguageAndTexts('Hei')).toBeUndefined();
  });

  test('only a point in time counts as one', () => {
    expect([new Date(5), 5, '2025-01-01', undefined].map(mapToMillis)).toEqual([
      5,
      undefined,
      undefined,
      undefined,
    ]);
  });

  test.each([
    [{}, true],
    [{ appPlatforms: ['Android', 'IOS'] }, true],
    [{ appPlatforms: ['android'] }, false],
    [{ appPlatforms: [] }, false],
    [{ appPlatforms: 'ios' }, false],
    [{ appPlatforms: [7] }, false],
    [{ appVersionMin: '1.66', appVersionMax: '1.66' }, true],
    [{ appVersionMin: '1.7' }, true],
    [{ appVersionMin: '1.67' }, false],
    [{ appVersionMax: '1.65' }, false],
    [{ appVersionMax: '1.100' }, true],
    [{ appVersionMin: '', appVersionMax: '' }, true],
    [{ appVersionMax: 1.7 }, true],
    [{ appVersionMax: 1.5 }, false],
  ])('%j is for this app: %s', (fields, isForUs) => {
    expect(isForThisApp(fields)).toBe(isForUs);
  });
});
