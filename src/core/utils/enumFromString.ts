/** The text as a value of the enumeration, if it is one. */
export const enumFromString = <Value extends string>(
  enumeration: Record<string, Value>,
  text: string | null | undefined,
) => (text ? Object.values(enumeration).find((value) => value === text) : undefined);
