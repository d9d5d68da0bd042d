import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_ReceiptScreen } from './Root_ReceiptScreen';

const receipt = 'post ticket/v3/receipt';
const route = { name: 'Root_ReceiptScreen', params: { orderId: 'ABCD2345', orderVersion: '12' } };

beforeEach(() => void vi.clearAllMocks());

async function openReceipt(email: string, answer: () => Promise<unknown>) {
  operator.mockImplementation((request) =>
    request === receipt ? answer() : Promise.resolve({ email, firstName: '_', surname: '_' }),
  );
  await renderRoutes({ Root_ReceiptScreen }, [route]);
}

const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
/** With a double press, as on a busy phone: the button has no spinner yet. */
function send() {
  fireEvent.click(screen.getByTestId('sendButton'));
  fireEvent.click(screen.getByTestId('sendButton'));
}

test("the receipt goes to the profile's address, unless another one is typed", async () => {
  await openReceipt('kari@orv.example', async () => ({ reference: 'ORV-1' }));
  await screen.findByDisplayValue('kari@orv.example');
  type('ola@orv.example');
  send();
  await screen.findByText(/sendt til ola@orv.example med referansen: ORV-1/);
  expect(operator.mock.calls.filter(([request]) => request === receipt)).toEqual([
    [receipt, { order_id: 'ABCD2345', order_version: 12, email_address: 'ola@orv.example' }],
  ]);
  type('ola@orv.exampl');
  await screen.findByText(/Fyll inn din e-postadresse under/);
});

test.each([
  ['is refused', () => Promise.reject(new Error('No')), 0],
  ['comes back without a reference', async () => ({}), 1],
])('a receipt that %s was not sent', async (_, answer, countedMails) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await openReceipt('', answer);
  type('ola');
  send();
  await screen.findByText(/ikke gyldig/);
  expect(operator.mock.calls.some(([request]) => request === receipt)).toBe(false);
  type('ola@orv.example');
  send();
  await screen.findByText(/Noe feilet under sending/);
  expect(screen.getByDisplayValue('ola@orv.example')).toBeTruthy();
  const events = vi.mocked(errorReporter.leaveBreadcrumb).mock.calls.map(([text]) => text);
  expect(events.filter((text) => text.includes('Email sent'))).toHaveLength(countedMails);
});
