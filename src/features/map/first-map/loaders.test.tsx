import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { beforeEach, expect, test } from 'vitest';
import type { MobilityFilter } from '@/domain/mobility/types';
import { operator } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { useStations } from './useStations';
import { useVehicles } from './useVehicles';

const some = (...operators: string[]) => ({ showAll: false, operators });
const all = { showAll: true, operators: [] };

const region = {
  visibleBounds: [
    [6.23, 62.405],
    [6.21, 62.395],
  ] as [number[], number[]],
  center: [6.22, 62.4],
  zoomLevel: 15,
};

/** Stands for the first map, and for a ticket that asks it to show the bicycles of one operator. */
function MapWithLoaders() {
  const [initialFilter, setInitialFilter] = useState<MobilityFilter>();
  const vehicles = useVehicles(initialFilter);
  const stations = useStations(initialFilter);
  const showRegion = (zoomLevel: number) => () => {
    vehicles?.updateRegion({ ...region, zoomLevel });
    stations?.updateRegion({ ...region, zoomLevel });
  };
  return (
    <>
      <button onClick={showRegion(15)}>Near</button>
      <button onClick={showRegion(12)}>Far</button>
      <button onClick={() => setInitialFilter({ BICYCLE: some('bikes') })}>Ticket</button>
      <output>
        {vehicles?.vehicles.scooters.features.length} scooters, {stations?.stations.cars.features.length} cars
      </output>
    </>
  );
}

const item = { id: '1', lat: 62.4, lon: 6.2, vehicleType: { formFactor: 'SCOOTER' } };
beforeEach(() => {
  operator.mockReset();
  operator.mockImplementation(async (request) =>
    request.includes('vehicles_v2') ? { scooters: [item, item] } : { cars: [item] },
  );
});

/** The kinds and operators of each request since the last look. */
function lookAtRequests() {
  const requests = operator.mock.calls.map(([request]) => new URL(request.split(' ')[1]!, 'http://operator'));
  operator.mockClear();
  return requests.map(({ pathname, searchParams }) => {
    ['lat', 'lon', 'range'].forEach((name) => searchParams.delete(name));
    return `${pathname.split('/').at(-1)} ${searchParams}`;
  });
}

test('loads what the traveller wants to see, where it can be told apart', async () => {
  localStorage.setItem(
    '@ORV_user_map_filters',
    JSON.stringify({ mobility: { SCOOTER: all, CAR: some('cars', 'more') } }),
  );
  renderScreen(<MapWithLoaders />, {
    remoteConfig: { enable_vehicles_in_map: true, enable_car_sharing_in_map: true },
  });
  fireEvent.click(await screen.findByText('Near'));
  await screen.findByText('2 scooters, 1 cars');
  expect(lookAtRequests()).toEqual([
    'vehicles_v2 includeScooters=true&includeBicycles=false',
    'stations_v2 includeBicycles=false&includeCars=true&carOperators=cars&carOperators=more',
  ]);

  fireEvent.click(screen.getByText('Far'));
  await screen.findByText('0 scooters, 1 cars');
  expect(lookAtRequests()).toEqual([]);

  fireEvent.click(screen.getByText('Near'));
  await screen.findByText('2 scooters, 1 cars');
  lookAtRequests();
  fireEvent.click(screen.getByText('Ticket'));
  await waitFor(() => expect(operator).toHaveBeenCalledTimes(2));
  expect(lookAtRequests()).toEqual([
    'vehicles_v2 includeScooters=false&includeBicycles=true&bicycleOperators=bikes',
    'stations_v2 includeBicycles=true&bicycleOperators=bikes&includeCars=false',
  ]);
});
