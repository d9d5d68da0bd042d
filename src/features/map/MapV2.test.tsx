import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren, Ref } from 'react';
import { useImperativeHandle } from 'react';
import { expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { useMapContext } from '@/domain/mobility/MapContext';
import { renderScreen } from '@/testing/renderScreen';
import { MapV2 } from './MapV2';

vi.mock('@/platform/locationPermission', () => ({ readLocationPermission: async () => 'denied' }));

const EMPTY_SPOT = { type: 'Feature', geometry: { type: 'Point', coordinates: [6, 62] }, properties: {} };

/** The map as a page: its layers as they would be drawn, and a button for the ground between them. */
vi.mock('@/platform/map', () => ({
  MapView: ({
    ref,
    onPress,
    children,
  }: PropsWithChildren<{ ref: Ref<object>; onPress: (at: object) => void }>) => {
    useImperativeHandle(ref, () => ({
      getPointInView: async () => [0, 0],
      queryRenderedFeaturesAtPoint: async () => ({ type: 'FeatureCollection', features: [] }),
    }));
    return (
      <>
        <button onClick={() => onPress(EMPTY_SPOT)}>Ground</button>
        {children}
      </>
    );
  },
  Camera: () => null,
  LocationPuck: () => null,
  CircleLayer: () => null,
  VectorSource: ({ children }: PropsWithChildren) => children,
  ShapeSource: ({ children }: PropsWithChildren) => children,
  SymbolLayer: ({ id, style }: { id: string; style: object }) => (
    <output data-testid={id}>{JSON.stringify(style)}</output>
  ),
}));

const scooter = { id: 'scooter', lat: 62, lon: 6, system: { id: 'voi' } };

/** Stands for the scanner, and for the sheet that loads what was scanned. */
function Scanner() {
  const { setBottomSheetToAutoSelect, setAutoSelectedMapItem } = useMapContext();
  return (
    <>
      <button onClick={() => setBottomSheetToAutoSelect({ type: 'SCOOTER', id: scooter.id })}>Scanned</button>
      <button onClick={() => setAutoSelectedMapItem(scooter)}>Loaded</button>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByText(name));
const isPinShown = () => screen.queryByTestId('selected-vehicle-symbol-layer') !== null;
const areNamesShown = () => !screen.getByTestId('bus.nsr.api').textContent.includes('"textOpacity":0,');

test('a press beside a scanned scooter lets go of it', async () => {
  vi.spyOn(client, 'get').mockResolvedValue({ data: null });
  const navigation = { navigateToDetails: vi.fn(), navigateToQuay: vi.fn(), navigateToTripSearch: vi.fn() };
  renderScreen(
    <>
      <Scanner />
      <MapV2 {...navigation} />
    </>,
    { remoteConfig: { enable_map_v2: true, enable_shmo_deep_integration: true } },
  );

  await screen.findByText('Skann');
  press('Scanned');
  await screen.findByRole('dialog');
  press('Loaded');
  expect(isPinShown()).toBe(true);
  expect(areNamesShown()).toBe(false);

  press('Ground');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(isPinShown()).toBe(false);
  expect(areNamesShown()).toBe(true);
  expect(screen.getByText('Skann')).toBeTruthy();
});
