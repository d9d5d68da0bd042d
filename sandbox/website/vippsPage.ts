import { Hono } from 'hono';
import { html } from 'hono/html';
import type { VippsLogins } from '../operator-api/vippsLogins';
import { createTranslate } from './createTranslate';
import { drawPhonePage } from './phonePage';

export const VIPPS_COLOUR = '#c63a0c';

/** Stands for the Vipps app when somebody logs in with it. */
export const createVippsPage = (vippsLogins: VippsLogins) =>
  new Hono().get('/', (c) => {
    const { callbackUrl = '', state = '', nonce = '', language } = c.req.query();
    const translate = createTranslate(language);
    const code = vippsLogins.open({ state, nonce });
    const answer = (query: Record<string, string>) => `${callbackUrl}?${new URLSearchParams(query)}`;
    const answers = [
      [translate('Logg inn', 'Logg inn', 'Log in'), { code, state }],
      [
        translate('Logg inn med feil tilstand', 'Logg inn med feil tilstand', 'Log in with a wrong state'),
        { code, state: `${state}-` },
      ],
      [translate('Avbryt', 'Avbryt', 'Cancel'), { error: 'access_denied' }],
      [
        translate('Vipps-appen er for gammel', 'Vipps-appen er for gammal', 'The Vipps app is too old'),
        { error: 'outdated_app_version' },
      ],
    ] as const;
    return c.html(
      drawPhonePage({
        translate,
        title: 'Vipps',
        colour: VIPPS_COLOUR,
        content: html`<h1>${translate('Logg inn på Orv', 'Logg inn på Orv', 'Log in to Orv')}</h1>
          ${answers.map(([text, query]) => html`<a href="${answer(query)}">${text}</a>`)}`,
      }),
    );
  });
