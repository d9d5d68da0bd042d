import { expect, test } from 'vitest';
import { getTextForLanguage } from './getTextForLanguage';

const bokmaal = { lang: 'nob', value: 'Hei' };
const english = { lang: 'eng', value: 'Hello' };
const nynorsk = { language: 'nn', value: 'Hallo' };

test.each([
  [[english, bokmaal, nynorsk], { nb: 'Hei', en: 'Hello', nn: 'Hallo' }],
  [[bokmaal, english], { nb: 'Hei', en: 'Hello', nn: 'Hei' }],
  [[{ lang: 'eng', value: '' }, bokmaal], { nb: 'Hei', en: 'Hei', nn: 'Hei' }],
  [[english], { nb: 'Hello', en: 'Hello', nn: 'Hello' }],
  [[], { nb: undefined, en: undefined, nn: undefined }],
  [undefined, { nb: undefined, en: undefined, nn: undefined }],
])('%j', (texts, { nb, en, nn }) => {
  expect(getTextForLanguage(texts, 'nb')).toBe(nb);
  expect(getTextForLanguage(texts, 'en')).toBe(en);
  expect(getTextForLanguage(texts, 'nn')).toBe(nn);
});
