import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createTicket, inMinutes } from '@/domain/ticketing/testTicket';
import { type FareContract, FareContractState } from '@/domain/ticketing/types';
import { errorReporter } from '@/platform/errorReporter';
import { operator } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { Surroundings } from '@/testing/Surroundings';
import { ActivateNowSectionItem } from './ActivateNowSectionItem';
import { ConsumeCarnetSectionItem } from './ConsumeCarnetSectionItem';
import { RefundSectionItem } from './RefundSectionItem';

const refund = 'post sales/v1/refund';

const upcoming = createTicket({}, { startDateTime: inMinutes(60) });
const unusedCarnet = createTicket({}, { maximumNumberOfAccesses: 10 });
const usedCarnet = createTicket(
  {},
  {
    maximumNumberOfAccesses: 10,
    numberOfUsedAccesses: 1,
    usedAccesses: [{ startDateTime: inMinutes(-1), endDateTime: inMinutes(89) }],
  },
);

interface Action {
  name: string;
  /** What a screen reader says afterwards. */
  done: string;
  row: ReactElement;
  request: string;
  /** Operators say it in many ways. */
  answer: unknown;
  before: FareContract;
  after: FareContract;
}

const actions: Action[] = [
  {
    name: 'a journey of a carnet',
    done: 'Enkeltbilletten er aktivert.',
    row: <ConsumeCarnetSectionItem fareContractId="ticket" />,
    request: 'post ticket/v4/consume',
    answer: true,
    before: unusedCarnet,
    after: usedCarnet,
  },
  {
    name: 'a start before its time',
    done: 'Billetten har startet.',
    row: <ActivateNowSectionItem fareContractId="ticket" />,
    request: 'put ticket/v4/start-time',
    answer: [],
    before: upcoming,
    after: createTicket(),
  },
  {
    name: 'a refund',
    done: 'Billettkjøpet er angret.',
    row: <RefundSectionItem orderId="ABCD2345" state={FareContractState.Activated} />,
    request: refund,
    answer: 'OK',
    before: createTicket(),
    after: createTicket({ state: FareContractState.Refunded }),
  },
];

/** Answers whether the order can be refunded, and then what the test says. */
function letOperator(answer: () => Promise<unknown>) {
  operator.mockImplementation((request) =>
    request.startsWith('get') ? Promise.resolve({ is_refundable: true }) : answer(),
  );
}

const countOf = (wanted: string) => operator.mock.calls.filter(([request]) => request === wanted).length;

const confirmButton = () => screen.findByTestId('confirmButton');
const openSheet = () => fireEvent.click(screen.getByRole('button'));
const press = async () => {
  const button = await confirmButton();
  // Beside its spinner a button takes no presses.
  await waitFor(() => expect(button.querySelector('[role=progressbar]')).toBeNull());
  fireEvent.click(button);
  return button;
};
const untilClosed = () => waitFor(() => expect(screen.queryByTestId('confirmButton')).toBeNull());

beforeEach(() => void vi.clearAllMocks());

test.each(actions)(
  'two presses spend $name once, from another sheet too',
  async ({ row, request, before }) => {
    let answer = () => {};
    letOperator(() => new Promise((resolve) => (answer = () => resolve({}))));
    renderScreen(row, { fareContracts: [before] });
    openSheet();
    fireEvent.click(await press());
    fireEvent.click(screen.getByTestId('closeButton'));
    await untilClosed();
    openSheet();
    fireEvent.click(await confirmButton());
    answer();
    await untilClosed();
    expect(countOf(request)).toBe(1);
  },
);

test.each(actions)(
  'when the answer to $name is lost, the ticket tells how it went',
  async ({ row, before, after }) => {
    letOperator(() => Promise.reject(new Error('Connection lost')));
    const draw = (fareContract: FareContract) => (
      <Surroundings fareContracts={[fareContract]}>{row}</Surroundings>
    );
    const { rerender } = render(draw(before));
    openSheet();
    await press();
    await screen.findByText(/Vennligst prøv igjen|Prøv igjen/);
    expect(errorReporter.notify).toHaveBeenCalled();
    rerender(draw(before));
    expect(screen.getByTestId('confirmButton')).toBeTruthy();
    rerender(draw(after));
    await untilClosed();
  },
);

test.each(actions)('after $name the tickets are loaded anew, and a screen reader says it', async (action) => {
  letOperator(async () => action.answer);
  const refetchFareContracts = vi.fn();
  renderScreen(action.row, { fareContracts: [action.before], refetchFareContracts });
  openSheet();
  await press();
  await untilClosed();
  expect(refetchFareContracts).toHaveBeenCalledOnce();
  await screen.findByText(action.done);
});

test.each([{ error_code: 'NOT_ALLOWED' }, '<html>Log in to this network</html>'])(
  'the answer %j is no success',
  async (answer) => {
    letOperator(async () => answer);
    renderScreen(actions[0]!.row, { fareContracts: [unusedCarnet] });
    openSheet();
    await press();
    await screen.findByText(/Vennligst prøv igjen/);
  },
);

test('a refund that failed can be tried again', async () => {
  letOperator(() => Promise.reject(new Error('No')));
  renderScreen(actions[2]!.row, { fareContracts: [createTicket()] });
  openSheet();
  await press();
  await screen.findByText(/Vi får ikke til å angre/);
  letOperator(async () => ({}));
  await press();
  await untilClosed();
  expect(countOf(refund)).toBe(2);
});
