import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { countRequests, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_ChooseTicketRecipientScreen } from './Root_ChooseTicketRecipientScreen';

const account = (name: string, number: number) => ({
  sentToAccountId: name.toLowerCase(),
  sentToAlias: name,
  sentToPhoneNumber: `+479000000${number}`,
});

let answerSearch: (answer: object) => void;

beforeEach(() => {
  vi.clearAllMocks();
  document.querySelectorAll('dialog').forEach((dialog) => dialog.remove());
  operator.mockImplementation(async (request) => {
    if (request.endsWith('/on-behalf-of/accounts')) return [account('Ola', 2), account('Liv', 3)];
    if (request.endsWith('/search')) return new Promise((resolve) => (answerSearch = resolve));
    return {};
  });
});

const open = () =>
  renderRoutes(
    {
      Root_ChooseTicketRecipientScreen,
      Root_PurchaseConfirmationScreen: () => null,
    },
    [{ name: 'Root_ChooseTicketRecipientScreen', params: { mode: 'Ticket' } }],
    { auth: { authenticationType: 'phone', userId: 'kari' } },
  );

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const getChosen = () => (navigationRef.getCurrentRoute()!.params as { recipient?: object }).recipient;

test('a late answer about one number never sends the ticket there once somebody else is chosen', async () => {
  await open();
  await press('Send til noen andre');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '900 00 004' } });
  await press('Til betaling');
  await waitFor(() => expect(countRequests('/search')).toBe(1));
  await press(/^Ola/);
  await act(async () => answerSearch({ customerAccountId: 'eva' }));
  expect(getChosen()).toBeUndefined();
  await press('Til betaling');
  expect(getChosen()).toEqual({ accountId: 'ola', name: 'Ola', phoneNumber: '+4790000002' });
});

test('an answer without an account is no recipient', async () => {
  await open();
  await press('Send til noen andre');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '900 00 004' } });
  await press('Til betaling');
  await waitFor(() => expect(countRequests('/search')).toBe(1));
  await act(async () => answerSearch({}));
  await screen.findByText('Ingen konto tilknyttet dette telefonnummeret');
  expect(getChosen()).toBeUndefined();
});

test('whoever is removed no longer gets the ticket; after the last one a number is asked for', async () => {
  await open();
  await press(/^Ola/);
  for (const name of ['Ola', 'Liv']) {
    await press(`Fjern ${name}`);
    const [yes] = [...document.querySelectorAll('dialog button')].filter(
      ({ textContent }) => textContent === 'Fjern',
    );
    act(() => (yes as HTMLElement).click());
    await waitFor(() => expect(screen.queryByText(name)).toBeNull());
  }
  await press('Til betaling');
  await screen.findByText('Er du sikker på at telefonnummeret er korrekt?');
});
