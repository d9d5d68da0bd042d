import { Resvg } from '@resvg/resvg-js';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { sharedMobilityOperators } from '../data/network/sharedMobility';

const linkToApp = (sandboxUrl: string, operatorId: string) => `${sandboxUrl}/rental-apps/${operatorId}`;

export const linkToLogo = (sandboxUrl: string, operatorId: string) =>
  `${linkToApp(sandboxUrl, operatorId)}/logo.svg`;

export const linkToCarPicture = (sandboxUrl: string, operatorId: string) =>
  `${linkToApp(sandboxUrl, operatorId)}/car.png`;

export const linkToStore = (sandboxUrl: string, operatorId: string) =>
  `${linkToApp(sandboxUrl, operatorId)}/store`;

export const linkToItem = (sandboxUrl: string, operatorId: string, itemId: string) =>
  `${linkToApp(sandboxUrl, operatorId)}?item=${encodeURIComponent(itemId)}`;

const findOperator = (id: string) => sharedMobilityOperators.find((operator) => operator.id === id);

/** A wheel in the operator's colour. */
export const drawLogo = (operatorId: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><rect width="64" height="64" rx="14" fill="${findOperator(operatorId)!.colour}"/><path d="M32 12v40M12 32h40" stroke="#fff" stroke-width="4"/><circle cx="32" cy="32" r="19" fill="none" stroke="#fff" stroke-width="7"/></svg>`;

const carPicture = `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 80 80"><path d="M0 0h80v80H0z" fill="#c2e8f0"/><path d="M0 58h80v22H0z" fill="#9aa5aa"/><path d="M8 56V44l12-3 9-13h24l11 13 8 4v11z" fill="#6a3d9a"/><path d="M25 41l7-9h8v9zM44 32h7l8 9H44z" fill="#eef3f6"/><circle cx="24" cy="57" r="7"/><circle cx="57" cy="57" r="7"/></svg>`;

/** Stands for the operators' own apps, which tell what they were opened with, and for their pages in the store. */
export const rentalApps = new Hono()
  .get('/:operator/logo.svg', (c) => {
    const operator = findOperator(c.req.param('operator'));
    return operator ? c.body(drawLogo(operator.id), 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  })
  .get('/:operator/car.png', (c) =>
    c.body(new Uint8Array(new Resvg(carPicture).render().asPng()), 200, { 'Content-Type': 'image/png' }),
  )
  .get('/:operator/:page?', (c) => {
    const operator = findOperator(c.req.param('operator'));
    if (!operator) return c.notFound();
    const facts = Object.entries(c.req.query());
    return c.html(
      html`<!doctype html>
        <html lang="nb">
          <head>
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width" />
            <title>${operator.name}</title>
          </head>
          <body>
            <h1>${operator.name}</h1>
            ${facts.map(([name, value]) => html`<p>${name}: ${value}</p>`)}
          </body>
        </html>`,
    );
  });
