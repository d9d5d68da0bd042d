/*
 * Answers a stop place by its id, with one list of the next departures merged from all its quays.
 */
import { Hono } from 'hono';
import type { Clock } from '../clock';
import type { RunningWorld } from '../data/world';

const NEXT_DEPARTURES = 20;

/** For the app's first screen of a stop place. */
export const createStopPlaceApi = (world: RunningWorld, clock: Clock) =>
  new Hono().get('/:id', (c) => {
    const [stopPlace] = world.getStopPlaces([c.req.param('id')]);
    if (!stopPlace) return c.notFound();
    const { quays } = world.getDepartures({
      quayIds: stopPlace.quays.map(({ id }) => id),
      startTime: clock.now().toISOString(),
      limit: NEXT_DEPARTURES,
    });
    // Departures come grouped by quay, so they are put in order of time before the cut. Cutting
    // first could lose an early departure of a later quay.
    const departures = quays
      .flatMap(({ estimatedCalls }) => estimatedCalls)
      .sort((a, b) => Date.parse(a.expectedDepartureTime) - Date.parse(b.expectedDepartureTime))
      .slice(0, NEXT_DEPARTURES);
    return c.json({ ...stopPlace, departures });
  });
