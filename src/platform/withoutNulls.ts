/**
 * Takes away, in place, the fields and items of an answer that are null: what has no value is missing from then on.
 * Null itself stays null.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) {
    if (answer.includes(null)) answer.splice(0, answer.length, ...answer.filter((item) => item !== null));
    answer.forEach(withoutNulls);
  } else if (isRecord(answer)) {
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
