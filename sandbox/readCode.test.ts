/*
 * Takes a ticket's code the whole way round: drawn as SVG, rendered to PNG and read back by
 * `readCode`, once for each kind of code. The text must come back unchanged and contain the
 * ticket's id.
 */
import { Resvg } from '@resvg/resvg-js';
import { drawingSVG, azteccode, qrcode } from 'bwip-js/generic';
import { expect, test } from 'vitest';
import { readCode } from './readCode';
import { createTicketOfKind } from './ticketing/ticketKinds';

test.each([
  ['an Aztec code', azteccode],
  ['a QR code', qrcode],
])('the code of a ticket can be read from a picture of %s', async (_, draw) => {
  const { id, qrCode = '' } = createTicketOfKind({
    kind: 'single',
    holder: 'a',
    other: 'b',
    now: new Date(),
  });
  const svg = draw({ bcid: '', text: qrCode, backgroundcolor: 'FFFFFF', padding: 5 }, drawingSVG());
  const text = await readCode(new Resvg(svg).render().asPng());
  expect(text).toBe(qrCode);
  expect(text).toContain(id);
});
