/** Writes the countries of the phone input from the phone-number library's data. Run it after each update of that. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { getCountries, getCountryCallingCode } from 'libphonenumber-js';

const target = join(import.meta.dirname, '../src/ui/components/sections/countries.ts');
const names = new Intl.DisplayNames('en', { type: 'region' });

const countries = getCountries()
  .map((country) => ({ code: getCountryCallingCode(country), name: names.of(country) }))
  // Two dozen countries share the code 1: one of them stands for all.
  .filter(({ code, name }) => code !== '1' || name === 'United States')
  .sort((a, b) => (a.name < b.name ? -1 : 1));

const quote = (text) => (text.includes("'") ? JSON.stringify(text) : `'${text}'`);
const lines = countries.map(
  ({ code, name }) => `  { country_code: '${code}', country_name: ${quote(name)} },\n`,
);
writeFileSync(
  target,
  `// Written by scripts/generateCountries.mjs.\n/** In the order in which they are shown. */\nexport const countries = [\n${lines.join('')}];\n`,
);
