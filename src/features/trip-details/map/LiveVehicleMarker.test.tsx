/*
 * Draws the marker with a vehicle of a chosen age and zoom level, and checks when the spinner
 * shows, that a press asks to follow, and that a far zoom hides it all. The clock is faked, so an
 * age in seconds is exact.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Mode } from '@/core/journey-planner/enums';
import { inMinutes } from '@/domain/transit/testTrip';
import { Surroundings } from '@/testing/Surroundings';
import { LiveVehicleMarker } from './LiveVehicleMarker';

// Draws the children straight into the page, so that no native map is needed.
vi.mock('@/platform/map', () => ({ MarkerView: ({ children }: PropsWithChildren) => children }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const setShouldTrack = vi.fn();
const draw = (secondsOld: number, zoomLevel = 14) =>
  render(
    <Surroundings language="en">
      <LiveVehicleMarker
        vehicle={{
          serviceJourney: { id: 'ride' },
          location: { latitude: 62, longitude: 6 },
          lastUpdated: inMinutes(-secondsOld / 60),
        }}
        setShouldTrack={setShouldTrack}
        mode={Mode.Bus}
        zoomLevel={zoomLevel}
        heading={0}
        isError={false}
      />
    </Surroundings>,
  );

// The two rows pin the limit: 15 seconds is still fresh, 16 is stale. No timer is advanced, so the
// first check must not wait for a full interval.
test.each([
  [15, 0],
  [16, 1],
])('a vehicle last heard of %d seconds ago waits for news: %d', (secondsOld, spinners) => {
  draw(secondsOld);
  expect(screen.queryAllByRole('progressbar', { hidden: true })).toHaveLength(spinners);
  fireEvent.click(screen.getByRole('button', { name: 'Follow bus' }));
  expect(setShouldTrack).toHaveBeenCalledWith(true);
});

test('a map of half the country shows no vehicle', () => {
  // Just below the lowest level of 8 that still shows a marker.
  draw(0, 7.9);
  expect(screen.queryByRole('button')).toBeNull();
});
