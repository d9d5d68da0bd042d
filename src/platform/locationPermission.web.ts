import type { LocationPermission } from './locationPermission';

const answers = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export async function readLocationPermission(): Promise<LocationPermission> {
  if (!navigator.geolocation) return 'unavailable';
  // Not every browser tells: then asking will show.
  const answer = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  return answers[answer?.state ?? 'prompt'];
}

/** A browser asks when the position is read. */
export async function askForLocationPermission(): Promise<LocationPermission> {
  const before = await readLocationPermission();
  if (before !== 'denied') return before;
  const isRefused = await new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(false),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED),
    ),
  );
  return isRefused ? readLocationPermission() : 'granted';
}
