import { accentShades } from './palette.json';

/** The look of the browser's alerts: the theme's colours, light and dark, as the page around is. */
export const alertStyles = `
.orv-alert {
  box-sizing: border-box;
  width: min(calc(100vw - 48px), 340px);
  max-height: calc(100dvh - 48px);
  overflow: auto;
  padding: 24px;
  border: 0;
  border-radius: 16px;
  background: light-dark(#ffffff, #2b353a);
  color: light-dark(#000000, #ffffff);
  font: 400 16px/1.4 -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif;
  box-shadow: 0 8px 32px rgb(0 0 0 / 30%);
}
.orv-alert::backdrop { background: rgb(0 0 0 / 50%); }
.orv-alert h2 { margin: 0; font-size: 20px; line-height: 1.3; font-weight: 600; }
.orv-alert p { margin: 8px 0 0; white-space: pre-line; overflow-wrap: anywhere; }
.orv-alert p:empty { margin: 0; }
.orv-alert button {
  display: block;
  width: 100%;
  min-height: 48px;
  margin-top: 12px;
  padding: 12px 16px;
  border: 2px solid transparent;
  border-radius: 24px;
  background: light-dark(${accentShades[0]}, ${accentShades[45]});
  color: light-dark(#ffffff, #000000);
  font: inherit;
  font-weight: 600;
  cursor: pointer;
}
.orv-alert p + button { margin-top: 24px; }
.orv-alert button.destructive { background: light-dark(#a1122a, #d7425b); }
.orv-alert button.cancel { border-color: currentColor; background: transparent; color: inherit; }
.orv-alert button:hover { filter: brightness(0.9); }
.orv-alert button:focus-visible { outline: 3px solid light-dark(#0959aa, #5c99d6); outline-offset: 2px; }
`;
