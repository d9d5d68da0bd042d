import { html } from 'hono/html';
import type { Translate } from './createTranslate';

type Content = ReturnType<typeof html>;

interface Page {
  translate: Translate;
  title: string;
  /** Of the header, the main button and links. */
  colour: string;
  content: Content;
}

/** A page that stands for another app, and leads back to this one: a browser's app hears the link as its opener. */
export const drawPhonePage = ({ translate, title, colour, content }: Page) =>
  html`<!doctype html>
    <html lang="${translate('nb', 'nn', 'en')}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        <style>
          body {
            margin: 0;
            background: #f4f4f6;
            color: #1c1c1e;
            font:
              1rem/1.5 system-ui,
              sans-serif;
          }
          header {
            padding: 1rem;
            background: ${colour};
            color: #fff;
            font-size: 1.25rem;
            font-weight: 700;
            text-align: center;
          }
          main {
            margin: 1rem auto;
            max-width: 24rem;
            padding: 1rem;
          }
          h1 {
            margin: 0;
            text-align: center;
          }
          h2 {
            margin: 2rem 0 0.5rem;
            font-size: 1rem;
          }
          ul {
            margin: 1rem 0 2rem;
            padding: 1rem;
            border-radius: 0.75rem;
            background: #fff;
            list-style: none;
          }
          a,
          button {
            box-sizing: border-box;
            display: block;
            width: 100%;
            margin: 0.75rem 0;
            padding: 0.75rem 1rem;
            border: 1px solid #8a8a8e;
            border-radius: 2rem;
            background: #fff;
            color: inherit;
            font: inherit;
            text-align: center;
            text-decoration: none;
            cursor: pointer;
          }
          .main {
            border-color: ${colour};
            background: ${colour};
            color: #fff;
            font-weight: 700;
          }
          [inert] {
            opacity: 0.5;
          }
        </style>
        <script>
          function leave(address) {
            if (!opener) return void (location.href = address);
            opener.postMessage(address, '*');
            close();
          }
          addEventListener('click', (event) => {
            if (!event.target.href) return;
            event.preventDefault();
            leave(event.target.href);
          });
        </script>
      </head>
      <body>
        <header>${title}</header>
        <main>${content}</main>
      </body>
    </html>`;
