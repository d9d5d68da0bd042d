/*
 * Translates requests about departures, nearby stops and favourites into calls on the running
 * world, and returns its answers as JSON. Some names change on the way, such as numberOfDepartures
 * to limit. A parameter that may be repeated is read as a list, and where quays or stops are
 * missing the world gets an empty one.
 */
import { Hono } from 'hono';
import type { Favourite } from '../data/queries/departures';
import type { RunningWorld } from '../data/world';
import { readNumber } from './readNumber';

export const createDeparturesApi = (world: RunningWorld) =>
  new Hono()
    .post('/departures/departures', async (c) => {
      // The body must be JSON even when there are no favourites, at least an empty object, because
      // parsing an empty body throws.
      const { favorites } = await c.req.json<{ favorites?: Favourite[] }>();
      return c.json(
        world.getDepartures({
          quayIds: c.req.queries('ids') ?? [],
          startTime: c.req.query('startTime')!,
          timeRange: readNumber(c, 'timeRange'),
          limit: readNumber(c, 'numberOfDepartures'),
          limitPerLine: readNumber(c, 'limitPerLine'),
          favourites: favorites,
        }),
      );
    })
    .get('/departures/realtime', (c) =>
      c.json(
        world.getRealtime({
          quayIds: c.req.queries('quayIds') ?? [],
          startTime: c.req.query('startTime')!,
          timeRange: readNumber(c, 'timeRange'),
          limit: readNumber(c, 'limit'),
          limitPerLine: readNumber(c, 'limitPerLine'),
          lineIds: c.req.queries('lineIds'),
        }),
      ),
    )
    .get('/departures/stops-nearest', (c) => {
      const nearest = world.getNearestStopPlaces({
        latitude: Number(c.req.query('latitude')),
        longitude: Number(c.req.query('longitude')),
        count: readNumber(c, 'count'),
        distance: readNumber(c, 'distance'),
      });
      // Each stop is wrapped in a node within edges, as in a GraphQL connection.
      return c.json({ nearest: { edges: nearest.map((node) => ({ node })) } });
    })
    .get('/departures/stops-details', (c) =>
      c.json({ stopPlaces: world.getStopPlaces(c.req.queries('ids') ?? []) }),
    )
    .post('/departure-favorites', async (c) => {
      const { favorites } = await c.req.json<{ favorites: Favourite[] }>();
      // Only the exact text "true" includes cancelled trips; a missing parameter counts as false.
      return c.json(
        world.getFavouriteDepartures(favorites, {
          startTime: c.req.query('startTime')!,
          limitPerLine: readNumber(c, 'limitPerLine'),
          includeCancelled: c.req.query('includeCancelledTrips') === 'true',
        }),
      );
    });
