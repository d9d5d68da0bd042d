import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { firstScreens } from '@/features/login/testFirstScreens';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { MapScooterSheet } from './MapScooterSheet';

vi.mock('@/platform/locationPermission', () => ({ readLocationPermission: async () => 'denied' }));
const text = (value: string) => ({ translation: [{ language: 'nob', value }] });
const vehicle = {
  id: '1',
  lat: 62,
  lon: 6,
  system: { id: 'voyage', name: text('V'), operator: { id: 'voyage', name: text('V') } },
  rentalUris: { android: 'v://1' },
  vehicleType: { id: 't', formFactor: 'SCOOTER', propulsionType: 'ELECTRIC' },
  pricingPlan: { price: 10, perMinPricing: [{ start: 0, interval: 1, rate: 2 }] },
  currentRangeMeters: 2500,
};
beforeEach(
  () =>
    void operator.mockImplementation(async (request) =>
      request.includes('/mobility/vehicle') ? { vehicles: [vehicle] } : [],
    ),
);
const noop = () => undefined;

test.each(firstScreens)('from a scooter a login begins at %s', async (route, traveller, isVippsEnabled) => {
  await renderRoutes(
    {
      Map: () => (
        <MapScooterSheet
          vehicleId="1"
          onClose={noop}
          closeSheet={noop}
          onReportParkingViolation={noop}
          navigateSupportCallback={noop}
        />
      ),
      [route]: () => null,
    },
    [{ name: 'Map' }],
    {
      ...traveller,
      remoteConfig: { enable_shmo_deep_integration: true, enable_vipps_login: isVippsEnabled },
      configuration: {
        mobilityOperators: [
          {
            id: 'voyage',
            name: 'V',
            showInApp: true,
            formFactors: ['SCOOTER'],
            benefits: [],
            isDeepIntegrationEnabled: true,
          },
        ],
      },
    },
  );
  fireEvent.click(await screen.findByRole('button', { name: /[Ll]ogg inn/ }));
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Map', route]));
});
