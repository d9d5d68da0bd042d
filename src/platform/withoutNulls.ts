/**
 * Takes away, in place, the fields of an answer that are null: what has no value is missing from then on. Null itself
 * stays null. So does an item of a list: whoever reads it has to know that there was one.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) answer.forEach(withoutNulls);
  else if (isRecord(answer)) {
    for (const key of Object.keys(answer)) {
      if (answer[key] === null) delete answer[key];
      else withoutNulls(answer[key]);
    }
  }
  return answer;
}

/** Dates and the like are left as they are. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
