/*
 * Answers a stop signal with 204 only if the journey calls at the quay on that date. An unknown
 * journey leaves `passes` undefined and gets the same 404.
 */
import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';
import type { Customers } from './customers';

export const createStopSignalApi = (world: RunningWorld, customers: Customers) =>
  new Hono().use(customers.middleware).post('/stop', async (c) => {
    const { serviceJourneyId, serviceDate, quayId } = await c.req.json();
    const journey = world.getServiceJourney(serviceJourneyId, serviceDate);
    const passes = journey?.estimatedCalls.some(({ quay }) => quay.id === quayId);
    return passes ? c.body(null, 204) : c.json({ message: 'No such stop on the way' }, 404);
  });
