import { expect, test } from 'vitest';
import { createBenefitUrl } from './createBenefitUrl';

test.each([
  ['', 'app://bike/1?lang=nb', 'app://bike/1?lang=nb'],
  ['{APP_URL}?code={VALUE_CODE}', 'app://bike/1', 'app://bike/1?code=X7'],
  ['{ APP_URL }?code={ VALUE_CODE }', 'app://bike/1?lang=nb', 'app://bike/1?lang=nb&code=X7'],
  ['https://bike.example/{CITY}/{VALUE_CODE}', 'app://bike/1', 'https://bike.example//X7'],
])('%s with the app at %s leads to %s', (template, app, url) => {
  expect(createBenefitUrl(template, app, 'X7')).toBe(url);
});
