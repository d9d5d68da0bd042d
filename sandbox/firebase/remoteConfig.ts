/*
 * Serves the current values to the app as its remote configuration, and registers installations
 * with fixed tokens.
 */
import { createHash } from 'node:crypto';
import { Hono } from 'hono';

export class RemoteConfig {
  values: Record<string, string> = {};

  readonly app = new Hono()
    .post('/firebaseremoteconfig.googleapis.com/*', (c) => {
      // A hash of the values serves as version, so it changes whenever they do and no counter is
      // needed. A client that sends the current one back gets NO_CHANGE without entries.
      const templateVersion = createHash('sha1').update(JSON.stringify(this.values)).digest('hex');
      c.header('ETag', templateVersion);
      return c.json(
        c.req.header('if-none-match') === templateVersion
          ? { state: 'NO_CHANGE' }
          : { state: 'UPDATE', entries: this.values, templateVersion },
      );
    })
    .post('/firebaseinstallations.googleapis.com/*', async (c) => {
      const authToken = { token: 'local', expiresIn: '604800s' };
      if (c.req.path.endsWith('/authTokens:generate')) return c.json(authToken);
      const { fid } = await c.req.json();
      return c.json({ fid, refreshToken: 'local', authToken });
    });
}
