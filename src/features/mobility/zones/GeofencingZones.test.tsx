/*
 * Renders the zones of one vehicle with the map's components replaced by plain elements, then
 * looks at the ids of the layers. The operator is faked by the text of each request, so the
 * vehicle is looked up and its zones prepared by the real code.
 */
import { screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import { operator } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { GeofencingZones } from './GeofencingZones';

// An output element has the role "status", by which the test finds the layers.
vi.mock('@/platform/map', () => ({
  ShapeSource: ({ children }: PropsWithChildren) => children,
  FillLayer: ({ id }: { id: string }) => <output>{id}</output>,
  LineLayer: ({ id }: { id: string }) => <output>{id}</output>,
}));

const place = { id: '1', lat: 62, lon: 6 };
const vehicle = {
  ...place,
  vehicleType: { id: 'type', formFactor: 'SCOOTER' },
  system: { id: 'voi', operator: { id: 'voi' } },
  pricingPlan: { price: 10 },
};

test('all sets of zones are drawn, each in layers of its own', async () => {
  const zones = { geojson: { features: [] } };
  operator.mockImplementation(async (request) =>
    request.includes('geofencing-zones') ? { geofencingZones: [zones, zones] } : { vehicles: [vehicle] },
  );
  renderScreen(<GeofencingZones selectedVehicleId="1" />);
  const layers = (await screen.findAllByRole('status')).map(({ textContent }) => textContent);
  // Two sets give a fill and a line each: 2 × 2 = 4.
  expect(layers).toHaveLength(4);
  expect(new Set(layers).size).toBe(4);
});
