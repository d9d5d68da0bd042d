import { expect, test, vi } from 'vitest';
import { getPosition } from './position';

test.each([
  ['whoever is in the region stands where they are', [62.5, 6.1], [62.5, 6.1]],
  ['whoever is elsewhere stands in its largest town', [-33.9, 151.2], [62.40271, 6.21967]],
])('%s', async (_, [latitude, longitude], [shownLatitude, shownLongitude]) => {
  vi.stubGlobal('navigator', {
    geolocation: {
      getCurrentPosition: (onPosition: (position: object) => void) =>
        onPosition({ coords: { latitude, longitude }, timestamp: 1 }),
    },
  });
  const coords = { latitude: shownLatitude, longitude: shownLongitude };
  expect(await getPosition()).toEqual({ coords, timestamp: 1 });
  vi.unstubAllGlobals();
});
