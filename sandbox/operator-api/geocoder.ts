/*
 * Finds places by text or by position, by passing the query on to the running world.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { RunningWorld } from '../data/world';
import { readNumber } from './readNumber';

/** Searching for it shows what the app does when the place search fails. */
const FAILING_TEXT = 'feil';

export const createGeocoderApi = (world: RunningWorld) =>
  new Hono()
    .get('/features', (c) => {
      const text = c.req.query('query') ?? '';
      // Spaces around the word and its case don't matter, but it must be the whole text: " Feil "
      // fails, while "feilberg" is searched for as usual.
      if (text.trim().toLowerCase() === FAILING_TEXT) throw new HTTPException(500);
      return c.json(
        world.searchPlaces({
          text,
          focus: { latitude: Number(c.req.query('lat')), longitude: Number(c.req.query('lon')) },
          limit: readNumber(c, 'limit'),
          onlyVenues: c.req.query('layers') === 'venue',
        }),
      );
    })
    .get('/reverse', (c) =>
      c.json(
        world.findNearestPlaces({
          latitude: Number(c.req.query('lat')),
          longitude: Number(c.req.query('lon')),
        }),
      ),
    );
