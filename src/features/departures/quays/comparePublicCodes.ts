const getLeadingNumber = (code: string) => Number(/^\d*/.exec(code)?.[0]);

/** For sorting lines and platforms: 2 comes before 10, A after both, and what has no code last. */
export function comparePublicCodes(a: string | undefined, b: string | undefined) {
  if (!a || !b) return Number(!a) - Number(!b);
  const [numberA, numberB] = [getLeadingNumber(a), getLeadingNumber(b)];
  return numberA && numberB ? numberA - numberB : a.localeCompare(b);
}
