import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  UserProfile,
} from '@/core/configuration/types';
import { createServerClock } from '@/core/time/serverClock';
import { Language } from '@/core/translations/commons';
import { createPeriod, createTicket, createTravelRight, inMinutes } from '@/domain/ticketing/testTicket';
import type { FareContract } from '@/domain/ticketing/types';
import { operator } from '@/testing/renderRoutes';
import { Surroundings, type Traveller } from '@/testing/Surroundings';
import { CompactFareContracts } from '../CompactFareContracts';
import { CompactFareContractInfo } from './CompactFareContractInfo';
import { FareContractView } from './FareContractView';

vi.setSystemTime('2025-03-05T08:00:00Z');

const inEnglish = (value: string) => ({ name: { lang: 'eng', value } });

const configuration = {
  preassignedFareProducts: [
    { id: 'single', type: 'single', ...inEnglish('Single ticket') } as PreassignedFareProduct,
  ],
  fareProductTypeConfigs: [
    { type: 'single', transportModes: [{ mode: 'bus' }], configuration: {} } as FareProductTypeConfig,
  ],
  userProfiles: [
    { id: 'adult', ...inEnglish('Adult') } as UserProfile,
    { id: 'child', ...inEnglish('Child') } as UserProfile,
  ],
  tariffZones: [{ id: 'A', ...inEnglish('A') } as TariffZone, { id: 'B', ...inEnglish('B') } as TariffZone],
};

const family = createTicket({
  travelRights: ['adult', 'child', 'adult'].map((userProfileRef) =>
    createTravelRight({ userProfileRef, tariffZoneRefs: ['A', 'B'], ...createPeriod(-10, 2) }),
  ),
});

const anna: Traveller = { language: Language.English, configuration, auth: { abtCustomerId: 'anna' } };

const renderCard = (fareContract: FareContract, traveller?: Traveller) =>
  render(
    <Surroundings {...anna} {...traveller}>
      <FareContractView fareContract={fareContract} onPressDetails={vi.fn()} testID="ticket" />
    </Surroundings>,
  );

beforeEach(() => {
  operator.mockReset().mockImplementation(() => new Promise(() => {}));
});

test('a ticket tells who travels where and how, and runs out while one looks', () => {
  const serverClock = createServerClock(Date.now());
  renderCard(family, { serverClock });
  for (const text of ['Single ticket', 'Bus', '2 Adult', '1 Child']) screen.getByText(text);
  screen.getByLabelText('Between Zone A and Zone B, in both directions');
  screen.getByText('2 minutes left');
  screen.getByText('Show details / inspection');
  act(() => serverClock.set(+inMinutes(1)));
  screen.getByText('1 minute left');
  act(() => serverClock.set(+inMinutes(5)));
  screen.getByText('Expired since 3 minutes');
  screen.getByText('Show details');
});

test.each([
  ['success-not-inspectable', true],
  // Nobody can tell yet.
  ['loading', false],
] as const)(
  'with a travel token that is "%s" a screen reader hears "Invalid": %s',
  (mobileTokenStatus, isInvalid) => {
    renderCard(family, { travelToken: { mobileTokenStatus } });
    expect(screen.queryAllByLabelText(/left, Invalid in inspection/)).toHaveLength(Number(isInvalid));
    screen.getByText('Show details');
  },
);

test.each([
  [
    'the name that was saved',
    [{ sentToAccountId: 'ola', sentToAlias: 'Mum', sentToPhoneNumber: '+4790000002' }],
    'Mum',
  ],
  [
    'the number',
    [{ sentToAccountId: 'liv', sentToAlias: 'Dad', sentToPhoneNumber: '+4790000003' }],
    '+47 900 00 002',
  ],
])('a ticket that was given away tells to whom, by %s', async (_, recipients, name) => {
  operator.mockImplementation(async (request) =>
    request.includes('lookup') ? { phone: '+4790000002' } : recipients,
  );
  renderCard(createTicket({ customerAccountId: 'ola' }));
  await screen.findByText(`This ticket was sent to ${name}`);
  screen.getByText(/^Sent /);
});

test('the first screen shows the tickets that are valid now, and else the way to buy one', () => {
  const serverClock = createServerClock(Date.now());
  render(
    <Surroundings
      {...anna}
      serverClock={serverClock}
      fareContracts={[createTicket({ id: 'later' }, createPeriod(60, 90)), family]}
    >
      <CompactFareContracts Ticket={CompactFareContractInfo} onPressDetails={vi.fn()} onPressBuy={vi.fn()} />
    </Surroundings>,
  );
  const [ticket, ...others] = screen.getAllByRole('button');
  expect(others).toEqual([]);
  expect(ticket!.textContent).toBe(
    '2 minutes left' + '2 Adult' + '1 Child' + 'Single ticket' + 'Travel between zone A and zone B',
  );
  act(() => serverClock.set(+inMinutes(5)));
  screen.getByRole('button', { name: 'Buy tickets' });
});

const [north, south] = ['North', 'South'].map((name) => ({ id: name.toLowerCase(), name }));
const carFerry = { mode: 'water', subMode: 'localCarFerry' } as const;

test('a ticket of a ferry names its harbours, which no express boat calls at', async () => {
  operator.mockImplementation(async (request) => (request.includes('localCarFerry') ? [north, south] : []));
  const ferry = { ...configuration.fareProductTypeConfigs[0]!, transportModes: [carFerry] };
  renderCard(createTicket({}, { startPointRef: 'north', endPointRef: 'south' }), {
    configuration: { ...configuration, fareProductTypeConfigs: [ferry] },
  });
  await screen.findByLabelText('From North, to South');
});
