import { Hono } from 'hono';
import type { Fleet } from '../data/network/fleet';
import type { Customer, Customers } from './customers';
import { readQrCode } from './qrCodes';
import { Refusal, type ScooterRides } from './scooterRides';

const LANGUAGES: Record<string, string> = { nb: 'nob', nn: 'nno', en: 'eng' };

/** Rents scooters to the app, and says in the traveller's language why it doesn't. */
export const createScooterBookingsApi = (customers: Customers, fleet: Fleet, rides: ScooterRides) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use('/bookings/*', customers.middleware)
    .use('/asset/*', customers.middleware)
    .use('/support', customers.middleware)
    .onError((error, c) => {
      if (!(error instanceof Refusal)) throw error;
      const language = LANGUAGES[c.req.header('accept-language') ?? ''];
      return c.text(error.texts.find(({ lang }) => lang === language)?.value ?? error.message, 409);
    })
    .get('/bookings/active', (c) => {
      const ride = rides.findActive(c.var.customer.accountId);
      return c.json(ride ? rides.toBooking(ride) : null);
    })
    .get('/bookings/:id', (c) => {
      const ride = rides.find(c.var.customer.accountId, c.req.param('id'));
      return ride ? c.json(rides.toBooking(ride)) : c.json({ message: 'No such booking' }, 404);
    })
    .post('/bookings/one-stop', async (c) => {
      const { assetId } = await c.req.json();
      return c.json(rides.toBooking(rides.start(c.var.customer.accountId, assetId)));
    })
    .post('/bookings/:id/event', async (c) => {
      const ride = rides.find(c.var.customer.accountId, c.req.param('id'));
      if (!ride) return c.json({ message: 'No such booking' }, 404);
      const { event, fileData } = await c.req.json();
      if (event === 'FINISH') rides.finish(ride, fileData);
      else rides.startFinishing(ride);
      return c.json(rides.toBooking(ride));
    })
    .get('/asset/qr', (c) => {
      const { vehicle, station, systemId } = readQrCode(fleet, c.req.query('qrCodeUrl') ?? '');
      if (vehicle) return c.json(rides.toAsset(vehicle));
      if (!station) return c.json({ message: 'Unknown code' }, 404);
      const operator = { id: systemId, name: systemId };
      return c.json({ operator, stationId: station.id, formFactor: station.formFactor });
    })
    .post('/support', (c) =>
      c.req.header('operator-id') ? c.body(null, 204) : c.json({ message: 'No operator' }, 400),
    );
