import { expect, test } from 'vitest';
import { countries } from './countries';

test('a traveller finds each calling code in the order of the names', () => {
  const names = countries.map(({ country_name: name }) => name);
  expect(names).toEqual([...names].sort());
  expect(countries.filter(({ country_code: code }) => !/^[1-9]\d{0,2}$/.test(code))).toEqual([]);
  expect(countries.filter(({ country_code: code }) => code === '1')).toEqual([
    { country_code: '1', country_name: 'United States' },
  ]);
  expect(countries).toContainEqual({ country_code: '47', country_name: 'Norway' });
});
