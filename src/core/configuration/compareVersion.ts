/**
 * 1 when version `a` is higher, -1 when `b` is, 0 when they are equal: 1.7 is lower than 1.66. When one of them is
 * missing it is NaN, which is neither above nor below 0.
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
