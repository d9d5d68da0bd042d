/** Any other text than "true" and "false" gives no value. */
export function parseBoolean(text: string | null | undefined): boolean | undefined {
  if (text === 'true') return true;
  if (text === 'false') return false;
  return undefined;
}
