import type { Context } from 'hono';

export function readNumber(c: Context, key: string) {
  const text = c.req.query(key);
  return text === undefined ? undefined : Number(text);
}
