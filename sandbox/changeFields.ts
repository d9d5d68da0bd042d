/** By the place of each field, such as `trip.tripPatterns[0].legs`, what it becomes. */
export type FieldChanges = Record<string, unknown>;

/** `[]` is every item of a list, or every field of a record. A text that holds JSON is changed inside. */
export const changeFields = (content: unknown, changes: FieldChanges) =>
  Object.entries(changes).reduce(
    (changed, [place, value]) => change(changed, place.match(/[^.[\]]+|\[\]/g) ?? [], value),
    content,
  );

function change(content: any, [key, ...inner]: string[], value: unknown): unknown {
  if (key === undefined) return value;
  if (typeof content === 'string') {
    return JSON.stringify(change(JSON.parse(content), [key, ...inner], value));
  }
  if (typeof content !== 'object' || content === null) return content;
  const changed = Array.isArray(content) ? [...content] : { ...content };
  for (const each of key === '[]' ? Object.keys(content) : [key]) {
    changed[each] = change(content[each], inner, value);
  }
  return changed;
}
