/**
 * 1 when version `a` is the higher one, -1 when `b` is, 0 when they are equal: 1.7 is below 1.66. Without one of
 * them it is not a number, which is neither above nor below zero.
 */
export function compareVersion(a: string | undefined, b: string | undefined) {
  if (!a || !b) return NaN;
  const partsOfA = a.split('.').map(Number);
  const partsOfB = b.split('.').map(Number);
  for (let index = 0; index < Math.max(partsOfA.length, partsOfB.length); index++) {
    const difference = (partsOfA[index] ?? 0) - (partsOfB[index] ?? 0);
    if (difference) return Math.sign(difference);
  }
  return 0;
}
