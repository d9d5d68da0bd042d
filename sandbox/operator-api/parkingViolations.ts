import { Resvg } from '@resvg/resvg-js';
import { Hono } from 'hono';
import type {
  ParkingViolationReport,
  VehicleQrLookupResult,
  ViolationsReportingInit,
} from '../../src/domain/mobility/types';
import type { Fleet } from '../data/network/fleet';
import { sharedMobilityOperators } from '../data/network/sharedMobility';
import { drawLogo } from '../website/rentalApps';
import { readQrCode } from './qrCodes';

const VIOLATIONS = ['no_parking', 'blocks_walkway', 'blocks_traffic', 'fallen', 'in_water', 'other'];

/** They have numbers here, unlike everywhere else. */
const providers = sharedMobilityOperators
  .filter(({ formFactors: [formFactor] }) => formFactor !== 'CAR')
  .map(({ id, name }, i) => ({ id: i + 1, name, operatorId: id }));

const drawImage = (operatorId: string) => ({
  base64: new Resvg(drawLogo(operatorId)).render().asPng().toString('base64'),
});

/** Takes reports of vehicles that stand in the way. */
export const createParkingViolationsApi = (fleet: Fleet) =>
  new Hono()
    .get('/init', (c) =>
      c.json<ViolationsReportingInit>({
        violations: VIOLATIONS.map((code) => ({ code })),
        providers: providers.map(({ id, name, operatorId }) => ({ id, name, image: drawImage(operatorId) })),
      }),
    )
    .get('/vehicle', (c) => {
      const { vehicle, systemId } = readQrCode(fleet, c.req.query('qr') ?? '');
      const provider = providers.find(({ operatorId }) => operatorId === systemId);
      return vehicle && provider
        ? c.json<VehicleQrLookupResult>({ provider_id: provider.id, vehicle_id: vehicle.id })
        : c.json({ message: 'Unknown code' }, 404);
    })
    .post('/report', async (c) => {
      const { image } = await c.req.json<ParkingViolationReport>();
      return image ? c.json({ status: 'ok' }) : c.json({ message: 'No photo' }, 400);
    });
