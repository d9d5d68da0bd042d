import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { z } from 'zod';

/** An object with some of these keys. Any other is refused, with a word on those there are. */
export const withKeys = <Shape extends z.ZodRawShape>(shape: Shape) =>
  z.strictObject(shape, {
    error: ({ code, keys }) =>
      code === 'unrecognized_keys'
        ? `There is no ${keys.join(' or ')}. There are: ${Object.keys(shape).join(', ')}`
        : undefined,
  });

/** With or without the country's code and spaces: `900 00 003` is `+4790000003`. */
export const PhoneNumber = z.string().transform((text, { addIssue }) => {
  const parsed = parsePhoneNumberFromString(text, 'NO');
  if (parsed?.isValid()) return parsed.number;
  addIssue(`Not a phone number such as "+4790000003": ${text}`);
  return z.NEVER;
});

/** What somebody tells the control door, or a refusal that says what is wrong with it. */
export async function readWish<Schema extends z.ZodType>({ req }: Context, schema: Schema) {
  const text = await req.text();
  try {
    return schema.parse(JSON.parse(text));
  } catch (error) {
    const reason = error instanceof z.ZodError ? z.prettifyError(error) : `This is not JSON: ${text}`;
    throw new HTTPException(400, { message: `${reason}\n` });
  }
}
