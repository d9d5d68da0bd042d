import { Hono } from 'hono';
import { html } from 'hono/html';
import type { VippsLogins } from '../operator-api/vippsLogins';

/** Stands for the Vipps app. A browser's app hears the answer as its opener; a phone follows the link. */
export const createVippsPage = (vippsLogins: VippsLogins) =>
  new Hono().get('/', (c) => {
    const { callbackUrl = '', state = '', nonce = '' } = c.req.query();
    const code = vippsLogins.open({ state, nonce });
    const answer = (query: Record<string, string>) => `${callbackUrl}?${new URLSearchParams(query)}`;
    const answers = {
      'Logg inn': answer({ code, state }),
      'Logg inn med feil tilstand': answer({ code, state: `${state}-` }),
      Avbryt: answer({ error: 'access_denied' }),
      'Vipps-appen er for gammel': answer({ error: 'outdated_app_version' }),
    };
    return c.html(
      html`<!doctype html>
        <html lang="nb">
          <head>
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width" />
            <title>Vipps</title>
            <style>
              body {
                margin: 2rem auto;
                max-width: 24rem;
                padding: 0 1rem;
                font-family: system-ui;
              }
              a {
                display: block;
                margin: 1rem 0;
                padding: 1rem;
                border: 1px solid;
                border-radius: 2rem;
                text-align: center;
                text-decoration: none;
                color: inherit;
              }
            </style>
          </head>
          <body>
            <h1>Logg inn på Orv</h1>
            ${Object.entries(answers).map(([text, address]) => html`<a href="${address}">${text}</a>`)}
            <script>
              addEventListener('click', (event) => {
                if (!opener || !event.target.href) return;
                event.preventDefault();
                opener.postMessage(event.target.href, '*');
                close();
              });
            </script>
          </body>
        </html>`,
    );
  });
