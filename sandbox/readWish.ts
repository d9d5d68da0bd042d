import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { z } from 'zod';

/** An object with some of these keys. Any other is refused, with a word on those there are. */
export const withKeys = <Shape extends z.ZodRawShape>(shape: Shape) =>
  z.strictObject(shape, {
    error: ({ code, keys }) =>
      code === 'unrecognized_keys'
        ? `There is no ${keys.join(' or ')}. There are: ${Object.keys(shape).join(', ')}`
        : undefined,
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
