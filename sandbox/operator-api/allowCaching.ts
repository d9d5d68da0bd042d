import { createMiddleware } from 'hono/factory';

const FIVE_MINUTES = 300;

/** For what is the same for everybody and seldom changes: phones and browsers may keep such answers. */
export const allowCaching = createMiddleware(async (c, next) => {
  c.header('Cache-Control', `public, max-age=${FIVE_MINUTES}`);
  await next();
});
