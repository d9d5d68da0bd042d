import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { UnreadableAnswerError } from '@/core/api/UnreadableAnswerError';
import { storage } from '@/core/storage/storage';
import { errorReporter } from '@/platform/errorReporter';
import { tokenService } from './tokenService';

beforeEach(() => void vi.clearAllMocks());

test.each([
  { failure: 'no network', error: 'ClientNetworkError', reports: 0 },
  { failure: 'a token that has run out', body: { tokenError: 'must-be-renewed' }, reports: 0 },
  { failure: 'an unknown token', body: { tokenError: 'not-found' }, reports: 0 },
  { failure: 'a broken service', body: { message: 'Broken' }, error: 'AxiosError', reports: 1 },
])(
  '$failure is told as what it means for the token',
  async ({ body, error = 'RemoteTokenStateError', reports }) => {
    client.defaults.adapter = async (config) => {
      if (!body) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
      const response = { data: body, status: 400, statusText: '', headers: {}, config };
      throw new AxiosError('Refused', 'ERR_BAD_REQUEST', config, null, response);
    };
    const failure = await tokenService.listTokens('signed', 'trace').catch((reason: Error) => reason);
    expect(failure).toHaveProperty('name', expect.stringContaining(error));
    expect(errorReporter.notify).toHaveBeenCalledTimes(reports);
  },
);

const phone = { id: '1', type: 'ENT:TypeOfTravelDocument:MobileApplication', allowedActions: [] };

test.each([{}, { tokens: null }, { tokens: [phone, { ...phone, id: '' }] }, { tokens: [phone, {}] }])(
  'a list such as %j can not be read, and says of no phone that it does not count',
  async (data) => {
    client.defaults.adapter = async (config) => ({ data, status: 200, statusText: '', headers: {}, config });
    await expect(tokenService.listTokens('signed', 'trace')).rejects.toThrow(UnreadableAnswerError);
    await expect(tokenService.toggle('1', 'trace', false)).rejects.toThrow(UnreadableAnswerError);
  },
);

test('a developer sends the requests to another address', async () => {
  const adapter = vi.fn(async (config) => ({ data: {}, status: 200, statusText: '', headers: {}, config }));
  client.defaults.adapter = adapter;
  await storage.set('@ORV_debug_token_server_ip_address', '');
  await tokenService.getTokenToggleDetails();
  await storage.set('@ORV_debug_token_server_ip_address', 'http://10.0.0.1');
  await tokenService.getTokenToggleDetails();
  const [usual, special] = adapter.mock.calls.map(([config]) => config);
  expect(usual.baseURL).toBe(client.defaults.baseURL);
  expect(usual.headers).not.toHaveProperty('entur-customer-account-id');
  expect(special.baseURL).toBe('http://10.0.0.1');
  expect(special.headers).toHaveProperty('entur-customer-account-id');
});
