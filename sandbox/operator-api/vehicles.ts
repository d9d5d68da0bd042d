/*
 * Tells where the vehicles of given service journeys are, once over HTTP or repeatedly over a
 * WebSocket, with one message for each vehicle.
 */
import { upgradeWebSocket } from '@hono/node-server';
import { Hono } from 'hono';
import type { RunningWorld } from '../data/world';

const SECONDS_BETWEEN_POSITIONS = 2;

export const createVehiclesApi = (world: RunningWorld) =>
  new Hono()
    .get('/bff/v2/vehicles/service-journeys', (c) =>
      c.json(world.getVehicles(c.req.queries('serviceJourneyIds') ?? [])),
    )
    .get(
      '/ws/v2/vehicles/service-journey/subscription',
      upgradeWebSocket((c) => {
        const ids = c.req.queries('serviceJourneyId') ?? [];
        let timer: NodeJS.Timeout;
        return {
          onOpen(_, socket) {
            const sendPositions = () =>
              world.getVehicles(ids).forEach((vehicle) => socket.send(JSON.stringify(vehicle)));
            // An interval waits before its first run, so without this the client would see nothing
            // for two seconds.
            sendPositions();
            timer = setInterval(sendPositions, SECONDS_BETWEEN_POSITIONS * 1000);
          },
          // Each connection has its own timer, which would otherwise go on after the socket has
          // closed.
          onClose: () => clearInterval(timer),
        };
      }),
    );
