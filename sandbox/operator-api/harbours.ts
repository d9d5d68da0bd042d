/*
 * Lists harbours and the connections between them from the running world, with answers that may be
 * cached. Missing authorities are passed on as undefined, whereas missing transport modes become
 * an empty list.
 */
import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';
import { allowCaching } from './allowCaching';

export const createHarboursApi = (world: RunningWorld) =>
  new Hono()
    .get('/stop-places/mode', allowCaching, (c) =>
      c.json(
        world.getHarbours({
          authorities: c.req.queries('authorities'),
          transportModes: c.req.queries('transportModes') ?? [],
          transportSubmodes: c.req.queries('transportSubmodes'),
        }),
      ),
    )
    .get('/stop-places/connections', allowCaching, (c) =>
      c.json(world.getHarbourConnections(c.req.query('fromStopPlaceId') ?? '', c.req.queries('authorities'))),
    );
