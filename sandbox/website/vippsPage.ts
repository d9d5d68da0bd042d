import { Hono } from 'hono';
import { html } from 'hono/html';
import type { VippsLogins } from '../operator-api/vippsLogins';
import { drawPhonePage } from './phonePage';

export const VIPPS_COLOUR = '#c63a0c';

/** Stands for the Vipps app when somebody logs in with it. */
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
      drawPhonePage({
        title: 'Vipps',
        colour: VIPPS_COLOUR,
        content: html`<h1>Logg inn på Orv</h1>
          ${Object.entries(answers).map(([text, address]) => html`<a href="${address}">${text}</a>`)}`,
      }),
    );
  });
