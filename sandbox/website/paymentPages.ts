/*
 * Draws the pages on which a payment is answered or a card is chosen, and receives the answers. A
 * button carries its answer in data-answer; the script posts it to the page's own address, and the
 * route replies with the address to go to next, as plain text. The script makes the page inert on
 * the first click, so a second answer can't be given during the wait. Payments and cards live in
 * the shared ticketing object.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { preassignedFareProducts } from '../data/configuration/fareProducts';
import type { LanguageText } from '../data/records';
import type { CardType } from '../ticketing/paymentCards';
import type { Payment, PaymentStatus } from '../ticketing/payments';
import type { Ticketing } from '../ticketing/ticketing';
import { type Translate, createTranslate } from './createTranslate';
import { drawPhonePage } from './phonePage';
import { VIPPS_COLOUR } from './vippsPage';

const TERMINAL_COLOUR = '#1f3a5f';

/** A button sends its answer, after a while if it says so, and then leads back to the app unless it stays. */
const answerScript = html`<script>
  addEventListener('click', ({ target }) => {
    const { answer, seconds = 0, stays } = target.dataset;
    if (!answer) return;
    document.querySelector('main').inert = true;
    setTimeout(async () => {
      const response = await fetch(location, { method: 'POST', body: answer });
      if (stays || !response.ok) location.reload();
      else leave(await response.text());
    }, seconds * 1000);
  });
</script>`;

/**
 * The Record demands a text for each status, so a new status does not compile until it has one.
 */
const describeStatus = (translate: Translate): Record<PaymentStatus, string> => ({
  CREATE: translate('Betalingen venter', 'Betalinga ventar', 'The payment is waiting'),
  CAPTURE: translate('Betalt', 'Betalt', 'Paid'),
  REJECT: translate('Betalingen ble avvist', 'Betalinga vart avvist', 'The payment was refused'),
  CANCEL: translate('Betalingen er avbrutt', 'Betalinga er avbroten', 'The payment was cancelled'),
  CREDIT: translate('Betalt tilbake', 'Betalt tilbake', 'Paid back'),
});

/**
 * The number is written the Norwegian way whatever the language of the page: 38.5 becomes 38,5 kr.
 */
const toKroner = (amount: number) => `${amount.toLocaleString('nb')} kr`;

function drawLines({ lines }: Payment, translate: Translate) {
  // Relies on the names standing in the order Bokmål, Nynorsk, English. If the profile or product
  // is not found, the result is undefined and the html helper leaves the place empty.
  const nameOf = (thing?: { alternativeNames: LanguageText[] }) => {
    const [nob, nno, eng] = thing?.alternativeNames ?? [];
    return nob && nno && eng && translate(nob.value, nno.value, eng.value);
  };
  return html`<ul>
    ${lines.map(
      ({ offer, count }) =>
        html`<li>
          ${count} ${nameOf(offer.userProfile)},
          ${nameOf(preassignedFareProducts.find(({ id }) => id === offer.productId))}:
          ${toKroner(offer.price * count)}
        </li>`,
    )}
  </ul>`;
}

function drawPaymentPage(payment: Payment, translate: Translate) {
  const { paymentType, status, amount, redirectUrl } = payment;
  // Only a waiting payment gets buttons and the script. Once it is answered, the same address
  // shows the outcome, and this is what the button that stays relies on when the script reloads
  // the page.
  const isWaiting = status === 'CREATE';
  return drawPhonePage({
    translate,
    title: paymentType === 'VIPPS' ? 'Vipps' : translate('Kortbetaling', 'Kortbetaling', 'Card payment'),
    colour: paymentType === 'VIPPS' ? VIPPS_COLOUR : TERMINAL_COLOUR,
    content: isWaiting
      ? html`<h1>${toKroner(amount)}</h1>
          ${drawLines(payment, translate)}
          <button class="main" data-answer="CAPTURE">${translate('Betal', 'Betal', 'Pay')}</button>
          <button data-answer="CANCEL">${translate('Avbryt', 'Avbryt', 'Cancel')}</button>
          <h2>${translate('Det kan også gå slik', 'Det kan òg gå slik', 'It can also go like this')}</h2>
          <button data-answer="REJECT">
            ${translate('Banken avviser', 'Banken avviser', 'The bank refuses')}
          </button>
          <button data-answer="CAPTURE" data-stays="true">
            ${translate('Betal og bli her', 'Betal og ver her', 'Pay and stay here')}
          </button>
          <button data-answer="CAPTURE" data-seconds="10">
            ${translate('Betal om ti sekunder', 'Betal om ti sekund', 'Pay in ten seconds')}
          </button>
          <a href="${redirectUrl}">
            ${translate('Gå tilbake uten svar', 'Gå tilbake utan svar', 'Go back without an answer')}
          </a>
          ${answerScript}`
      : html`<h1>${describeStatus(translate)[status]}</h1>
          ${drawLines(payment, translate)}
          <a class="main" href="${redirectUrl}">
            ${translate('Tilbake til Orv', 'Tilbake til Orv', 'Back to Orv')}
          </a>`,
  });
}

/**
 * The keys double as the answers that the buttons send, and are stored as the card's type; the
 * values are only for display.
 */
const CARD_NAMES: Record<CardType, string> = {
  VISA: 'Visa',
  MASTERCARD: 'Mastercard',
  AMEX: 'American Express',
};

/**
 * Answers with a card type or CANCEL, which the POST route for the same address tells apart.
 */
const drawNewCardPage = (translate: Translate) =>
  drawPhonePage({
    translate,
    title: translate('Nytt betalingskort', 'Nytt betalingskort', 'New payment card'),
    colour: TERMINAL_COLOUR,
    content: html`<h1>${translate('Velg kort', 'Vel kort', 'Choose a card')}</h1>
      ${Object.entries(CARD_NAMES).map(
        ([type, name]) =>
          html`<button class="main" data-answer="${type}">
            ${translate('Lagre', 'Lagre', 'Store')} ${name}
          </button>`,
      )}
      <button data-answer="CANCEL">${translate('Avbryt', 'Avbryt', 'Cancel')}</button>
      ${answerScript}`,
  });

/** Stands for the Vipps app and the card terminal, where purchases are paid and cards are stored. */
export const createPaymentPages = ({ payments, cards }: Ticketing) =>
  new Hono()
    .get('/cards/:id', (c) => c.html(drawNewCardPage(createTranslate(c.req.query('language')))))
    .post('/cards/:id', async (c) => {
      // The id from the path names the card to store, and goes back to the app as
      // recurring_payment_id.
      const id = Number(c.req.param('id'));
      const answer = await c.req.text();
      // Cancelling stores nothing, but still leads back to the app, with another response_code.
      if (answer !== 'CANCEL') cards.store(id, answer as CardType);
      // Choosing a card for id 7 gives response_code=OK&recurring_payment_id=7.
      const query = new URLSearchParams({
        response_code: answer === 'CANCEL' ? 'Cancel' : 'OK',
        recurring_payment_id: String(id),
      });
      // The script posts to the address of the page with its query, so redirectUrl is still there.
      // A question mark is added here, so redirectUrl should come without a query of its own. The
      // reply is text and not a redirect, because the script itself leaves the page.
      return c.text(`${c.req.query('redirectUrl')}?${query}`);
    })
    .get('/:transactionId', (c) => {
      const payment = payments.find(Number(c.req.param('transactionId')));
      const translate = createTranslate(c.req.query('language'));
      // The language only matters for a payment that exists; an unknown transaction gives a 404.
      return payment ? c.html(drawPaymentPage(payment, translate)) : c.notFound();
    })
    .post('/:transactionId', async (c) => {
      const payment = payments.find(Number(c.req.param('transactionId')));
      const status = (await c.req.text()) as PaymentStatus;
      // The payment is looked up by transaction but answered by order. If it is unknown or answer
      // returns something falsy, the 409 makes the script reload, so that somebody with an old
      // page sees how the payment ended.
      return payment && payments.answer(payment.orderId, status)
        ? c.text(payment.redirectUrl)
        : c.text('The payment has ended', 409);
    });
