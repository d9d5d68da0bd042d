import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { errorReporter } from '@/platform/errorReporter';
import { deleteOnBehalfOfAccount, deleteProfile, getCustomerAccountId } from './profileApi';

vi.mock('@/platform/errorReporter', () => ({
  errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() },
}));

const fetch = vi.fn<typeof globalThis.fetch>();
client.defaults.baseURL = 'https://operator.example';
client.defaults.adapter = 'fetch';
client.defaults.env = { fetch };

beforeEach(() => void vi.clearAllMocks());

test('a phone number without a customer is an answer, any other failure is one', async () => {
  fetch.mockImplementation(async () => new Response('', { status: 404 }));
  expect(await getCustomerAccountId('+4799999999')).toBeUndefined();
  expect(errorReporter.notify).not.toHaveBeenCalled();

  fetch.mockImplementation(async () => new Response('', { status: 500 }));
  await expect(getCustomerAccountId('+4799999999')).rejects.toMatchObject({ status: 500 });
  expect(errorReporter.notify).toHaveBeenCalledTimes(1);
});

test('a profile that could not be deleted says so', async () => {
  fetch.mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await deleteProfile()).toBe(false);
  expect(errorReporter.notify).toHaveBeenCalledTimes(1);

  fetch.mockImplementation(async () => new Response(null, { status: 204 }));
  expect(await deleteProfile()).toBe(true);
  const { expirationDate } = await (fetch.mock.lastCall![0] as Request).json();
  expect(expirationDate).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/);
});

test('a saved recipient is removed with an empty record', async () => {
  fetch.mockImplementation(async () => new Response());
  await deleteOnBehalfOfAccount('account-1');
  const request = fetch.mock.lastCall![0] as Request;
  expect(request).toMatchObject({
    method: 'PATCH',
    url: 'https://operator.example/profile/v1/on-behalf-of/account-1',
  });
  expect(await request.text()).toBe('{}');
});
