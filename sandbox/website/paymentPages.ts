import { Hono } from 'hono';
import { html } from 'hono/html';
import { preassignedFareProducts } from '../data/configuration/fareProducts';
import type { CardType } from '../ticketing/paymentCards';
import type { Payment, PaymentStatus } from '../ticketing/payments';
import type { Ticketing } from '../ticketing/ticketing';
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

const OUTCOMES: Record<PaymentStatus, string> = {
  CREATE: 'Betalingen venter',
  CAPTURE: 'Betalt',
  REJECT: 'Betalingen ble avvist',
  CANCEL: 'Betalingen er avbrutt',
  CREDIT: 'Betalt tilbake',
};

const toKroner = (amount: number) => `${amount.toLocaleString('nb')} kr`;

const nameOf = (productId: string) => preassignedFareProducts.find(({ id }) => id === productId)?.name.value;

const drawLines = ({ lines }: Payment) =>
  html`<ul>
    ${lines.map(
      ({ offer, count }) =>
        html`<li>
          ${count} ${offer.userProfile.name.value}, ${nameOf(offer.productId)}:
          ${toKroner(offer.price * count)}
        </li>`,
    )}
  </ul>`;

function drawPaymentPage(payment: Payment) {
  const { paymentType, status, amount, redirectUrl } = payment;
  const isWaiting = status === 'CREATE';
  return drawPhonePage({
    title: paymentType === 'VIPPS' ? 'Vipps' : 'Kortbetaling',
    colour: paymentType === 'VIPPS' ? VIPPS_COLOUR : TERMINAL_COLOUR,
    content: isWaiting
      ? html`<h1>${toKroner(amount)}</h1>
          ${drawLines(payment)}
          <button class="main" data-answer="CAPTURE">Betal</button>
          <button data-answer="CANCEL">Avbryt</button>
          <h2>Det kan også gå slik</h2>
          <button data-answer="REJECT">Banken avviser</button>
          <button data-answer="CAPTURE" data-stays="true">Betal og bli her</button>
          <button data-answer="CAPTURE" data-seconds="10">Betal om ti sekunder</button>
          <a href="${redirectUrl}">Gå tilbake uten svar</a>
          ${answerScript}`
      : html`<h1>${OUTCOMES[status]}</h1>
          ${drawLines(payment)}
          <a class="main" href="${redirectUrl}">Tilbake til Orv</a>`,
  });
}

const CARD_NAMES: Record<CardType, string> = {
  VISA: 'Visa',
  MASTERCARD: 'Mastercard',
  AMEX: 'American Express',
};

const newCardPage = drawPhonePage({
  title: 'Nytt betalingskort',
  colour: TERMINAL_COLOUR,
  content: html`<h1>Velg kort</h1>
    ${Object.entries(CARD_NAMES).map(
      ([type, name]) => html`<button class="main" data-answer="${type}">Lagre ${name}</button>`,
    )}
    <button data-answer="CANCEL">Avbryt</button>
    ${answerScript}`,
});

/** Stands for the Vipps app and the card terminal, where purchases are paid and cards are stored. */
export const createPaymentPages = ({ payments, cards }: Ticketing) =>
  new Hono()
    .get('/cards/:id', (c) => c.html(newCardPage))
    .post('/cards/:id', async (c) => {
      const id = Number(c.req.param('id'));
      const answer = await c.req.text();
      if (answer !== 'CANCEL') cards.store(id, answer as CardType);
      const query = new URLSearchParams({
        response_code: answer === 'CANCEL' ? 'Cancel' : 'OK',
        recurring_payment_id: String(id),
      });
      return c.text(`${c.req.query('redirectUrl')}?${query}`);
    })
    .get('/:transactionId', (c) => {
      const payment = payments.find(Number(c.req.param('transactionId')));
      return payment ? c.html(drawPaymentPage(payment)) : c.notFound();
    })
    .post('/:transactionId', async (c) => {
      const payment = payments.find(Number(c.req.param('transactionId')));
      const status = (await c.req.text()) as PaymentStatus;
      return payment && payments.answer(payment.orderId, status)
        ? c.text(payment.redirectUrl)
        : c.text('The payment has ended', 409);
    });
