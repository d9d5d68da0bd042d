import { HTTPException } from 'hono/http-exception';

/** Tells the app that something is wrong with its travel token, not with the request. */
export function refuseToken(tokenError: 'must-be-renewed' | 'not-found'): never {
  throw new HTTPException(400, { res: Response.json({ tokenError }, { status: 400 }) });
}
