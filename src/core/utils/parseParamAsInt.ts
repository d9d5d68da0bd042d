/** A whole number from a parameter of a link. There is none for 0 and for what does not begin with digits. */
export function parseParamAsInt(value: unknown): number | undefined {
  if (typeof value === 'number') return Math.round(value);
  return (typeof value === 'string' && Number.parseInt(value, 10)) || undefined;
}
