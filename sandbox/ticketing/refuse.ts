import { HTTPException } from 'hono/http-exception';

/** Ends a request that asks for what can't be. */
export function refuse(message: string, status: 400 | 403 = 400): never {
  throw new HTTPException(status, { res: Response.json({ message }, { status }) });
}
