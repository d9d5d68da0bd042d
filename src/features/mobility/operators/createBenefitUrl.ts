/**
 * Fills an operator's address template, such as "{APP_URL}?code={VALUE_CODE}". The address of its app may have
 * questions of its own: those of the template then go on with them.
 */
export function createBenefitUrl(template: string, rentalAppUri: string, valueCode = '') {
  if (!template) return rentalAppUri;
  const values: Record<string, string | undefined> = {
    APP_URL: rentalAppUri,
    VALUE_CODE: encodeURIComponent(valueCode),
  };
  const [path, ...queries] = template
    .replace(/\{\s*([^\s}]+)\s*\}/g, (_, name: string) => values[name] ?? '')
    .split('?');
  return queries.length > 0 ? `${path}?${queries.join('&')}` : path!;
}
