/** Both ends belong to "valid". */
export function getRelativeValidity(
  now: number,
  start: number,
  end: number,
): 'expired' | 'upcoming' | 'valid' {
  if (now > end) return 'expired';
  return now < start ? 'upcoming' : 'valid';
}
