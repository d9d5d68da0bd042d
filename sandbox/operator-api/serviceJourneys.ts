/*
 * Answers two questions about one service journey from the running world: its map, optionally
 * between two quays, and its calls on a date, with 404 for a journey the world cannot find.
 */
import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';

export const createServiceJourneysApi = (world: RunningWorld) =>
  new Hono()
    .get('/servicejourney/:id/polyline', (c) =>
      c.json(
        world.getServiceJourneyMap(c.req.param('id'), c.req.query('fromQuayId'), c.req.query('toQuayId')),
      ),
    )
    .get('/servicejourney/:id/calls', (c) => {
      const value = world.getServiceJourney(c.req.param('id'), c.req.query('date') ?? '');
      return value ? c.json({ value }) : c.json({ message: 'No such journey' }, 404);
    });
