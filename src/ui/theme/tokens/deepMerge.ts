const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the extension over the base: records are merged key by key, all else is replaced. */
export function deepMerge<Base extends object, Extension extends object>(base: Base, extension: Extension) {
  const merged = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(extension)) {
    const current = merged[key];
    merged[key] = isRecord(current) && isRecord(value) ? deepMerge(current, value) : value;
  }
  return merged as Base & Extension;
}
