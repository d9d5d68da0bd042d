import { z } from 'zod';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { isValidDateString } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import { UnreadableAnswerError } from './UnreadableAnswerError';

// Every answer is read with a schema, which names the fields that the app uses and is their type.

/** Fails, and reports it, when the answer doesn't fit. */
export function readAnswer<Schema extends z.ZodType>(schema: Schema, answer: unknown): z.infer<Schema> {
  const { success, data, error } = schema.safeParse(answer);
  if (success) return data;
  reportOnce(error);
  throw new UnreadableAnswerError(describe(error));
}

/** Nothing when it doesn't fit, which is reported, or isn't there. For documents and their fields. */
export function readIfFits<Schema extends z.ZodType>(
  schema: Schema,
  value: unknown,
): z.infer<Schema> | undefined {
  if (value === undefined) return undefined;
  const { data, error } = schema.safeParse(value);
  if (error) reportOnce(error);
  return data;
}

const readAllThatFit = <Item extends z.ZodType>(item: Item, values: unknown[]): z.infer<Item>[] =>
  values.map((value) => readIfFits(item, value)).filter(isDefined);

/**
 * A list of what stands alone, such as trips or stations: an item that doesn't fit is left out and reported, and
 * the rest counts. The parts of a whole stand in a plain `z.array`: without one of them the whole would be wrong.
 */
export const listOfWhatFits = <Item extends z.ZodType>(item: Item, messageWithoutList?: string) =>
  z.array(z.unknown(), messageWithoutList).transform((values) => readAllThatFit(item, values));

/** The same where an empty list says something, such as that no bus leaves: when nothing in it fits, it fails. */
export const listUnlessNoneFits = <Item extends z.ZodType>(item: Item) =>
  z.array(z.unknown()).transform((values, { addIssue }) => {
    const items = readAllThatFit(item, values);
    if (values.length > 0 && items.length === 0) addIssue('Nothing fits');
    return items;
  });

/** What the rest can do without: when it doesn't fit it is reported, and the other value stands in. */
export const orElse = <Schema extends z.ZodType>(schema: Schema, standIn: z.infer<Schema>) =>
  schema.catch(({ error }) => {
    reportOnce(error);
    return standIn;
  });

/** The same where nothing stands in: the field is then missing. */
export const ifKnown = <Schema extends z.ZodType>(schema: Schema) => orElse(schema.optional(), undefined);

/** A text such as the number of a line. Some services write it as a number. */
export const codeText = z.string().or(z.number().transform(String));

/** One of an enumeration's texts, or one that this app doesn't know yet. */
export const textOf = <Known extends string>() => z.custom<Known>((value) => typeof value === 'string');

/** A text that tells a time, and stays a text. */
export const timeText = z.string().refine(isValidDateString, 'No time');

const reported = new Set<string>();

/** The same answer may come every few seconds. */
function reportOnce(error: Failure) {
  const message = describe(error);
  if (reported.has(message)) return;
  reported.add(message);
  notifyBugsnag(new UnreadableAnswerError(message), { errorGroupHash: message });
}

type Failure = Pick<z.ZodError, 'issues'>;

/** Where it doesn't fit, and never what stood there. */
function describe({ issues: [issue] }: Failure) {
  if (!issue) return 'Unreadable';
  const path = issue.path.map((key) => (typeof key === 'number' ? '[]' : String(key))).join('.');
  return path ? `${path}: ${issue.message}` : issue.message;
}
