import { expect, test, vi } from 'vitest';
import { client } from './client';
import { get, getIfAny, getList } from './requests';

test.each([
  [null, ['fails', null, 'fails']],
  [{}, [{}, {}, 'fails']],
  [[], [[], [], []]],
])('the answer %j as something, as anything and as a list', async (data, expected) => {
  vi.spyOn(client, 'get').mockResolvedValue({ data });
  const ask = (request: (url: string) => Promise<unknown>) => request('/tickets').catch(() => 'fails');
  expect(await Promise.all([get, getIfAny, getList].map(ask))).toEqual(expected);
});
