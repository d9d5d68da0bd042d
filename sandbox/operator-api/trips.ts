/*
 * Searches trips in the running world, with or without transit, and refreshes a single one from
 * its `compressedQuery`. If the world returns none, the answer is 410.
 */
import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';

export const createTripsApi = (world: RunningWorld) =>
  new Hono()
    .post('/trips', async (c) => c.json(world.searchTrips(await c.req.json())))
    .post('/trips/non-transit', async (c) => c.json(world.searchStreetTrips(await c.req.json())))
    .post('/singleTrip', async (c) => {
      const { compressedQuery } = await c.req.json<{ compressedQuery: string }>();
      const trip = world.refreshTrip(compressedQuery);
      return trip ? c.json(trip) : c.json({ message: 'This trip no longer exists' }, 410);
    });
