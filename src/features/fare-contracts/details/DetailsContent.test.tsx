import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Language } from '@/core/translations/commons';
import { fullDateTime } from '@/core/utils/dates';
import { createPeriod, createTicket } from '@/domain/ticketing/testTicket';
import { type FareContract, FareContractState, type TravelRight } from '@/domain/ticketing/types';
import { operator } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { DetailsContent } from './DetailsContent';

const DAY = 24 * 60;
const twelveJourneys = {
  maximumNumberOfAccesses: 60,
  numberOfUsedAccesses: 12,
  usedAccesses: Array.from({ length: 12 }, (_, index) =>
    createPeriod((index - 20) * DAY, (index - 19) * DAY),
  ),
};

interface Case {
  name: string;
  ticket?: Partial<FareContract>;
  right?: Partial<TravelRight>;
  shows: RegExp[];
  hides: RegExp[];
}

test.each<Case>([
  {
    name: 'a valid ticket',
    shows: [/^Kjøpt/, /Totalt: 42 kr/, /Betalingsmetode: Visa/, /Få tilsendt kvittering/, /Angre kjøp/],
    hides: [/ble kjøpt av/, /Brukte billetter/],
  },
  {
    name: 'a refunded ticket',
    ticket: { state: FareContractState.Refunded },
    shows: [/^Refundert/, /^Kjøpt/],
    hides: [/Totalt/, /Betalingsmetode/],
  },
  {
    name: 'a ticket whose price is no number',
    ticket: { totalAmount: 'free' },
    shows: [/Betalingsmetode: Visa/],
    hides: [/Totalt/, /NaN/],
  },
  {
    name: 'a ticket from somebody else',
    ticket: { purchasedBy: 'kari' },
    shows: [/ble kjøpt av \+47 900 00 001/],
    hides: [],
  },
  {
    name: 'a scooter trip',
    ticket: { bookingId: 'trip' },
    shows: [/^Tur startet/, /Booking-ID: trip/],
    hides: [/^Kjøpt/, /^Gyldig fra/],
  },
  {
    name: 'a scooter trip whose price nobody knows',
    ticket: { bookingId: 'trip', totalAmount: '' },
    shows: [/^Tur startet/],
    hides: [/kr$/],
  },
  {
    name: 'a large carnet',
    right: { ...createPeriod(-30 * DAY, 300 * DAY), ...twelveJourneys },
    shows: [/Brukte billetter/, /Aktivér enkeltbillett/],
    hides: [/gjenstår/],
  },
])('the details of $name', async ({ ticket, right, shows, hides }) => {
  operator.mockImplementation(async (request) =>
    request.endsWith('/lookup') ? { phone: '+4790000001' } : { is_refundable: true },
  );
  renderScreen(
    <DetailsContent
      fareContract={createTicket(ticket, right)}
      onReceiptNavigate={vi.fn()}
      onNavigateToMap={vi.fn()}
    />,
    { auth: { abtCustomerId: 'anna' } },
  );
  for (const text of shows) await screen.findByText(text);
  for (const text of hides) expect(screen.queryByText(text)).toBeNull();
});

test('of the journeys of a carnet the latest ten are listed', () => {
  const fareContract = createTicket({}, twelveJourneys);
  renderScreen(
    <DetailsContent fareContract={fareContract} onReceiptNavigate={vi.fn()} onNavigateToMap={vi.fn()} />,
  );
  const list = screen.getByText('Brukte billetter').parentElement!;
  const times = [...list.children].slice(1).map(({ textContent }) => textContent);
  const latest = twelveJourneys.usedAccesses.toReversed().slice(0, 10);
  expect(times).toEqual(latest.map(({ startDateTime }) => fullDateTime(startDateTime, Language.Norwegian)));
});
