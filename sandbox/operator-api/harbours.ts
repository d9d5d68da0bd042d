import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';

export const createHarboursApi = (world: RunningWorld) =>
  new Hono()
    .get('/stop-places/mode', (c) =>
      c.json(
        world.getHarbours({
          authorities: c.req.queries('authorities'),
          transportModes: c.req.queries('transportModes') ?? [],
          transportSubmodes: c.req.queries('transportSubmodes'),
        }),
      ),
    )
    .get('/stop-places/connections', (c) =>
      c.json(world.getHarbourConnections(c.req.query('fromStopPlaceId') ?? '', c.req.queries('authorities'))),
    );
