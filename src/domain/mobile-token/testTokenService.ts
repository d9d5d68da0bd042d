import { AxiosError, type AxiosResponse } from 'axios';
import { Hono } from 'hono';
import { client } from '@/core/api/client';
import { encodeToken } from '../../../sandbox/firebase/auth/tokens';
import { Customers } from '../../../sandbox/operator-api/customers';
import { createTravelTokenApi } from '../../../sandbox/operator-api/travelTokenApi';
import { TravelTokens } from '../../../sandbox/operator-api/travelTokens';

/** What becomes of a request to a path such as "list". `answer` has the service do what it is asked. */
type Fault = (path: string, answer: () => Promise<AxiosResponse>) => Promise<AxiosResponse>;

/** For tests: the sandbox's token service, without a network between it and the app. */
export function createTestTokenService() {
  const tokens = new TravelTokens(() => new Date());
  const api = new Hono()
    .route('/tokens', createTravelTokenApi(new Customers(), tokens))
    .post('/token/v1/status', (c) => c.json({}));
  const requests: string[] = [];
  const noFault: Fault = (_path, answer) => answer();
  const standIn = { tokens, requests, fault: noFault, noFault };

  client.defaults.adapter = async (config) => {
    const path = config.url!.replace('/tokens/v4/', '');
    requests.push(path);
    return standIn.fault(path, async () => {
      const answer = await api.request(config.url!, {
        method: config.method!.toUpperCase(),
        headers: config.headers.toJSON() as Record<string, string>,
        body: config.data,
      });
      const response = {
        data: await answer.json(),
        status: answer.status,
        statusText: '',
        headers: {},
        config,
      };
      if (answer.ok) return response;
      throw new AxiosError('Refused', 'ERR_BAD_REQUEST', config, null, response);
    });
  };
  return standIn;
}

export const createIdToken = (userId: string) => encodeToken({ sub: userId });
