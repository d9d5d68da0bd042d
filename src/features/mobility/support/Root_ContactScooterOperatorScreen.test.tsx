/*
 * Runs the contact form and its confirmation together in one navigator, against a mocked operator,
 * to check what is sent and what the traveller sees. Each test opens the form through openForm
 * with the answers it needs, types and submits, and then reads the requests back from the mock.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AuthContextState } from '@/core/auth/AuthContext';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_ContactScooterOperatorConfirmationScreen } from './Root_ContactScooterOperatorConfirmationScreen';
import { Root_ContactScooterOperatorScreen } from './Root_ContactScooterOperatorScreen';

const SUPPORT = 'post /mobility/v1/support';

const kystspark = {
  id: 'kystspark',
  name: 'Kystspark',
  formFactors: ['SCOOTER' as const],
  showInApp: true,
  isDeepIntegrationEnabled: true,
  benefits: [],
};

// Forgets earlier calls, so that getSent counts those of the current test alone.
beforeEach(() => void vi.clearAllMocks());

async function openForm(answers: Record<string, () => Promise<unknown>>, auth?: Partial<AuthContextState>) {
  // A request without an answer gets a promise that never settles. It stays loading, instead of
  // failing in a way the test did not ask for.
  operator.mockImplementation((request) => answers[request]?.() ?? new Promise(() => {}));
  await renderRoutes(
    { Help: () => null, Root_ContactScooterOperatorScreen, Root_ContactScooterOperatorConfirmationScreen },
    [
      { name: 'Help' },
      { name: 'Root_ContactScooterOperatorScreen', params: { operatorId: 'kystspark', vehicleId: 'v1' } },
    ],
    { auth, configuration: { mobilityOperators: [kystspark] } },
  );
}

/**
 * Sets the whole value in one change, replacing what was there, and does not type letter by
 * letter.
 */
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: label }), { target: { value } });
const submit = () => fireEvent.click(screen.getByTestId('submitButton'));
const getSent = () => operator.mock.calls.filter(([request]) => request === SUPPORT).map(([, body]) => body);

test('what is typed stays when the profile arrives late, and after a failure', async () => {
  // Keeps the expected failure from filling the test output with warnings.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Replaced by the promise's own resolve once the profile is requested, which lets the test
  // choose when the profile arrives.
  let answerProfile = (_profile: object) => {};
  // The first attempt fails and the second succeeds, so one test covers both the error and the way
  // on.
  const send = vi.fn().mockRejectedValueOnce(new Error('No network')).mockResolvedValueOnce(undefined);
  await openForm(
    { 'get /profile/v1': () => new Promise((resolve) => (answerProfile = resolve)), [SUPPORT]: send },
    { authenticationType: 'phone', phoneNumber: '+4790000001' },
  );
  type('E-postadresse', 'ny@orv.example');
  // The profile comes after the typing and holds another address. If it were copied into the form
  // now, the typed one would be lost and the body below would not match.
  await act(async () => answerProfile({ email: 'gammel@orv.example' }));
  fireEvent.click(screen.getByTestId('radioButtonRefusjon'));

  submit();
  await screen.findByText(/klarte ikke å sende meldingen til Kystspark/);
  submit();
  await screen.findByText('Melding sendt til Kystspark');
  const body = {
    supportType: 'REFUND',
    comment: '',
    contactInformationEndUser: { phone: '+4790000001', email: 'ny@orv.example' },
    assetId: 'v1',
  };
  // Both attempts must carry the same body, which shows that the failure cleared nothing.
  expect(getSent()).toEqual([body, body]);
  // The header and the footer each have a button with this name, so the first is picked.
  fireEvent.click(screen.getAllByRole('button', { name: 'Lukk' })[0]!);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Help']));
});

test('nothing is sent before the operator can reach the traveller', async () => {
  await openForm({ 'get /profile/v1': async () => ({}), [SUPPORT]: async () => undefined });
  const missing = /enten telefonnummer eller e-postadresse/;
  expect(screen.queryByText(missing)).toBeNull();
  submit();
  // One message under each field, as neither of them is filled in.
  expect(screen.getAllByText(missing)).toHaveLength(2);

  type('Telefon', '12');
  // One character above the limit of 1000.
  type('Kommentar', 'a'.repeat(1001));
  screen.getByText('Vennligst legg til et gyldig telefonnummer.');
  screen.getByText(/maks 1000 tegn/);
  // Submits again with a bad number and a comment that is too long. The list of requests has to be
  // empty after both attempts.
  submit();
  expect(getSent()).toEqual([]);
});
