/*
 * Checks the life of a filter choice through three openings of the sheet in a row. The openings
 * share what is stored, so their order matters: the first is left without confirming, the second
 * confirms, and the third must show what the second stored.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { MobilityOperator } from '@/core/configuration/types';
import { renderScreen } from '@/testing/renderScreen';
import { MapFilterSheet } from './MapFilterSheet';

const createOperator = (name: string): MobilityOperator => ({
  id: name,
  name,
  showInApp: true,
  formFactors: ['SCOOTER'],
  benefits: [],
  isDeepIntegrationEnabled: false,
});

function open() {
  const onFilterChanged = vi.fn();
  const { unmount } = renderScreen(<MapFilterSheet onClose={vi.fn()} onFilterChanged={onFilterChanged} />, {
    remoteConfig: { enable_vehicles_in_map: true },
    configuration: { mobilityOperators: ['Ryde', 'Voi'].map(createOperator) },
  });
  return { onFilterChanged, unmount };
}

const findSwitch = (name: string) => screen.findByRole<HTMLInputElement>('switch', { name });
const press = async (name: string) => {
  fireEvent.click(await findSwitch(name));
  // A switch moves before its work begins.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
};

test('a choice of vehicles is kept once it is used, and dropped with the sheet otherwise', async () => {
  const first = open();
  await press('Ryde');
  first.unmount();

  const second = open();
  // The choice of the first opening was never confirmed, so it must not show here.
  expect((await findSwitch('Ryde')).checked).toBe(false);
  // This turns on both operators, and the next press takes the second one out again, which leaves
  // the first as the only one in the expected filter.
  await press('Alle');
  await press('Voi');
  fireEvent.click(screen.getByTestId('confirmFilters'));
  expect(second.onFilterChanged).toHaveBeenCalledWith({
    mobility: { SCOOTER: { showAll: false, operators: ['Ryde'] } },
  });
  second.unmount();

  open();
  expect((await findSwitch('Ryde')).checked).toBe(true);
  expect((await findSwitch('Voi')).checked).toBe(false);
});
