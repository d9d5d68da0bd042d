import { fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AuthStatus } from '@/core/auth/AuthContext';
import type { GivenBenefit } from '@/domain/mobility/types';
import { showAlert } from '@/platform/alert';
import { openAppUrl } from '@/platform/openUrl';
import { operator } from '@/testing/renderRoutes';
import { renderScreen } from '@/testing/renderScreen';
import { OperatorActionButton } from './OperatorActionButton';

vi.mock('@/platform/openUrl');
vi.mock('@/platform/alert');

const text = (value: string) => [{ lang: 'nob' as const, value }];
const benefit: GivenBenefit = {
  id: 'free-use',
  operatorId: 'bikes',
  formFactors: ['BICYCLE'],
  descriptionWhenActive: text('Gratis'),
  descriptionWhenNotActive: text('Gratis med billett'),
  callToAction: { url: '{APP_URL}?code={VALUE_CODE}', name: text('Sykle gratis') },
};

const refuse = (status: number) =>
  new AxiosError('No', undefined, undefined, null, { status } as AxiosResponse);

const answers: Record<string, (() => unknown) | undefined> = {};
beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(openAppUrl).mockResolvedValue();
  operator.mockImplementation(async (request) => answers[request]?.());
});

const open = (benefitIdsRequiringValueCode: GivenBenefit['id'][], authStatus: AuthStatus = 'authenticated') =>
  renderScreen(
    <OperatorActionButton
      operatorId="bikes"
      operatorName="Bikes"
      benefit={benefit}
      rentalAppUri="bikes://1?lang=nb"
      appStoreUri="https://store.example/bikes"
    />,
    { auth: { authStatus }, configuration: { benefitIdsRequiringValueCode } },
  );

test('every press brings a new code into the app, also after one that failed', async () => {
  answers['get /mobility/benefits'] = () => [{ operator: 'bikes', benefits: ['free-use'] }];
  const getCode = vi
    .fn()
    .mockRejectedValueOnce(refuse(404))
    .mockResolvedValueOnce({})
    .mockResolvedValueOnce({ code: 'X7' })
    .mockResolvedValueOnce({ code: 'Y8' });
  answers['post /mobility/code/bikes'] = getCode;
  open(['free-use']);

  const button = await screen.findByText('Sykle gratis');
  // A double press on a busy phone: the spinner is not there yet.
  fireEvent.click(button);
  fireEvent.click(button);
  fireEvent.click(await screen.findByText('Prøv på nytt'));
  await waitFor(() => expect(getCode).toHaveBeenCalledTimes(2));
  fireEvent.click(await screen.findByText('Prøv på nytt'));
  await waitFor(() => expect(openAppUrl).toHaveBeenLastCalledWith('bikes://1?lang=nb&code=X7'));
  fireEvent.click(await screen.findByText('Sykle gratis'));
  await waitFor(() => expect(openAppUrl).toHaveBeenLastCalledWith('bikes://1?lang=nb&code=Y8'));
});

test.each([
  ['another operator gives it', () => [{ operator: 'scooters', benefits: ['free-use'] }], 'Åpne Bikes'],
  ['nobody knows', () => Promise.reject(refuse(500)), 'Åpne Bikes'],
  ['it needs no code', () => [{ operator: 'bikes', benefits: ['free-use'] }], 'Sykle gratis'],
])('a benefit leads right into the app when %s', async (_, answer, name) => {
  answers['get /mobility/benefits'] = answer;
  vi.mocked(openAppUrl).mockRejectedValueOnce(new Error('No such app'));
  open(name === 'Sykle gratis' ? [] : ['free-use']);

  fireEvent.click(await screen.findByText(name));
  expect(openAppUrl).toHaveBeenCalledWith('bikes://1?lang=nb');
  await waitFor(() => expect(showAlert).toHaveBeenCalledOnce());
  const [title, , buttons] = vi.mocked(showAlert).mock.calls[0]!;
  expect(title).toBe('Last ned Bikes');
  buttons?.[1]?.onPress?.();
  expect(openAppUrl).toHaveBeenLastCalledWith('https://store.example/bikes');
});

test.each([
  ['the operator is yet to know the traveller', 'fetching-id-token', 0],
  ['it has taken too long', 'fetch-id-token-timeout', 1],
] as const)('the way into the app, without a benefit, when %s', (_, authStatus, count) => {
  open([], authStatus);
  expect(screen.queryAllByText('Åpne Bikes')).toHaveLength(count);
});
