type QueryValue = string | number | boolean | Date | null | undefined;

/** Repeats the key for each element of a list and leaves out fields without a value. */
export function toQueryString(query: Record<string, QueryValue | readonly QueryValue[]>) {
  return Object.entries(query)
    .flatMap(([key, value]) => [value].flat().map((element) => [key, element] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(toText(value))}`)
    .join('&');
}

const toText = (value: QueryValue) => (value instanceof Date ? value.toISOString() : String(value));
