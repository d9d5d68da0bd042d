/** Also a filter that drops what is missing from a list. */
export const isDefined = <Value>(value: Value): value is NonNullable<Value> => !isBlank(value);

export const isBlank = (value: unknown): value is null | undefined => value === null || value === undefined;
