import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createPeriod, createTicket } from '@/domain/ticketing/testTicket';
import type { Reservation } from '@/domain/ticketing/types';
import { renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { CompactFareContractInfo } from './card/CompactFareContractInfo';
import { EarlyTicket } from './card/EarlyTicket';
import { CompactFareContracts, type TicketComponent } from './CompactFareContracts';
import { TicketHistoryScreenComponent } from './TicketHistoryScreenComponent';
import { TicketTabNav_AvailableFareContractsTabScreen } from './TicketTabNav_AvailableFareContractsTabScreen';

const createPurchase = (orderId: string, customerAccountId: string, paymentStatus: string): Reservation => ({
  orderId,
  customerAccountId,
  paymentStatus,
  paymentId: 1,
  transactionId: 1,
  paymentType: 3,
  created: new Date(),
});

const tickets: Partial<Traveller> = {
  fareContracts: [
    createTicket({ id: 'valid', orderId: 'VALID' }),
    createTicket({ id: 'over', orderId: 'OVER' }, createPeriod(-120, -60)),
  ],
  sentFareContracts: [createTicket({ id: 'sent', orderId: 'SENT', customerAccountId: 'kari' })],
  reservations: [createPurchase('MINE', 'anna', 'CREATE'), createPurchase('FOR KARI', 'kari', 'CREATE')],
  rejectedReservations: [createPurchase('REJECTED', 'anna', 'REJECT')],
};

const open = (page: ReactElement, traveller: Traveller) =>
  renderRoutes({ Page: () => page }, [{ name: 'Page' }], traveller);

test.each([
  ['historical' as const, 'anna', ['REJECTED'], /^Utløpt /],
  ['sent' as const, 'anna', ['FOR KARI'], /^Sendt/],
  // The account isn't known yet.
  ['sent' as const, undefined, [], /^Sendt/],
])('the history of %s tickets, for the account %s', async (mode, abtCustomerId, purchases, validity) => {
  await open(<TicketHistoryScreenComponent mode={mode} onPressFareContract={vi.fn()} />, {
    ...tickets,
    auth: { abtCustomerId },
  });
  expect(await screen.findAllByText(validity)).toHaveLength(1);
  const orders = screen.queryAllByText(/Ordre-ID/).map(({ textContent }) => textContent);
  expect(orders).toEqual(purchases.map((orderId) => `Ordre-ID: ${orderId}`));
});

test.each([
  ['Ingen aktive billetter', TicketTabNav_AvailableFareContractsTabScreen],
  ['Ingen billetter', () => <TicketHistoryScreenComponent mode="historical" onPressFareContract={vi.fn()} />],
])('"%s" only once the operator has answered', async (text, Page) => {
  await open(<Page />, { isLoadingFareContracts: true });
  expect(screen.queryByText(text)).toBeNull();
  cleanup();
  await open(<Page />, {});
  screen.getByText(text);
});

test('the way to buy waits until it is known whether there is a ticket, but three seconds at most', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const onPressBuy = vi.fn();
  const tickets = <CompactFareContracts Ticket={vi.fn()} onPressDetails={vi.fn()} onPressBuy={onPressBuy} />;
  const press = () => fireEvent.click(screen.getByTestId('buyTicketsButton'));
  await open(tickets, { isLoadingFareContracts: true });
  press();
  expect(onPressBuy).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(3000));
  press();
  expect(onPressBuy).toHaveBeenCalledOnce();
  cleanup();
  await open(tickets, {});
  press();
  expect(onPressBuy).toHaveBeenCalledTimes(2);
});

test('a ticket shows what it is, and leads to its details, before all of it has come', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const onPressDetails = vi.fn();
  const openWith = (Ticket: TicketComponent) =>
    open(
      <CompactFareContracts Ticket={Ticket} onPressDetails={onPressDetails} onPressBuy={vi.fn()} />,
      tickets,
    );
  const readLines = () =>
    [...screen.getByTestId('fareContract0').querySelectorAll('[dir]')].map(({ textContent }) => textContent);
  await openWith(CompactFareContractInfo);
  const [, ...details] = readLines();
  cleanup();
  await openWith(EarlyTicket);
  // Every line has its room, and nothing flickers.
  expect(readLines()).toEqual(['\u00a0', ...details]);
  fireEvent.click(screen.getByTestId('fareContract0'));
  expect(onPressDetails).toHaveBeenCalledWith('valid');
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(readLines()).toEqual(['Laster…', ...details]);
});

test('a popover points at the tickets for others once they no longer stand behind the tab bar', async () => {
  vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  window.dispatchEvent(new Event('resize'));
  let top = 795;
  const measure = vi.fn(() => new DOMRect(16, top, 300, 44));
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(function (this: HTMLElement) {
    return this.dataset.testid === 'sentToOthersButton' ? measure() : new DOMRect();
  });
  await open(<TicketTabNav_AvailableFareContractsTabScreen />, tickets);
  // It looks each second until it has pointed.
  await waitFor(() => expect(measure.mock.calls.length).toBeGreaterThan(1));
  expect(screen.queryByText('Leter du etter sendte billetter?')).toBeNull();
  top = 400;
  await screen.findByText('Leter du etter sendte billetter?');
});
