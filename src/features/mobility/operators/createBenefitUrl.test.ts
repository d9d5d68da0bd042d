import { expect, test } from 'vitest';
import { createBenefitUrl } from './createBenefitUrl';

test.each([
  ['', 'app://bike/1?lang=nb', 'X7', 'app://bike/1?lang=nb'],
  ['{APP_URL}?code={VALUE_CODE}', 'app://bike/1', 'X7', 'app://bike/1?code=X7'],
  ['{ APP_URL }?code={ VALUE_CODE }', 'app://bike/1?lang=nb', 'X7', 'app://bike/1?lang=nb&code=X7'],
  ['https://bike.example/{CITY}/{VALUE_CODE}', 'app://bike/1', 'X7', 'https://bike.example//X7'],
  ['{APP_URL}?code={VALUE_CODE}', 'app://bike/1', 'A+B&C?', 'app://bike/1?code=A%2BB%26C%3F'],
])('%s with the app at %s and the code %3$s leads to %4$s', (template, app, code, url) => {
  expect(createBenefitUrl(template, app, code)).toBe(url);
});
