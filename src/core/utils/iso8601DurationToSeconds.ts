import { parse, toSeconds } from 'iso8601-duration';

/** 0 for a text that is no duration. */
export function iso8601DurationToSeconds(text: string) {
  try {
    return toSeconds(parse(text));
  } catch {
    return 0;
  }
}
