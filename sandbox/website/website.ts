import { Hono } from 'hono';
import { html } from 'hono/html';
import { pages, type PageName } from './pages';

const LANGUAGE_CODES: Record<string, string> = { nob: 'nb', nno: 'nn', eng: 'en' };

/** The operator's website, of which only the headings were built. */
export const website = new Hono().get('/:language/:page', (c) => {
  const { language, page } = c.req.param();
  const title = pages[page as PageName]?.find(({ lang }) => lang === language)?.value;
  if (!title) return c.notFound();
  return c.html(
    html`<!doctype html>
      <html lang="${LANGUAGE_CODES[language]}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>${title}</title>
          <style>
            body {
              margin: 2rem auto;
              max-width: 40rem;
              padding: 0 1rem;
              font-family: system-ui;
            }
          </style>
        </head>
        <body>
          <p>Orv</p>
          <h1>${title}</h1>
        </body>
      </html>`,
  );
});
