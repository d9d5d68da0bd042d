import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { startProductAnalytics } from '@/platform/productAnalytics';
import { AuthContext, type AuthContextState } from '../auth/AuthContext';
import { type FeatureToggles, FeatureTogglesContext } from '../feature-toggles/FeatureTogglesContext';
import { AnalyticsContextProvider, useAnalyticsContext } from './AnalyticsContext';

vi.mock('@/platform/errorReporter', () => ({ errorReporter: { leaveBreadcrumb: vi.fn() } }));
vi.mock('@/platform/productAnalytics');

test('events are counted while the toggle is on, and leave a trace otherwise', () => {
  const client = { identify: vi.fn(), capture: vi.fn(), screen: vi.fn(), stop: vi.fn() };
  vi.mocked(startProductAnalytics).mockReturnValue(client);
  let { logEvent } = {} as ReturnType<typeof useAnalyticsContext>;
  const Screen = () => {
    ({ logEvent } = useAnalyticsContext());
    return null;
  };
  const draw = (isPosthogEnabled: boolean, userId: string) => (
    <FeatureTogglesContext value={{ isPosthogEnabled } as FeatureToggles}>
      <AuthContext value={{ userId, authenticationType: 'anonymous' } as AuthContextState}>
        <AnalyticsContextProvider>
          <Screen />
        </AnalyticsContextProvider>
      </AuthContext>
    </FeatureTogglesContext>
  );

  const { rerender } = render(draw(false, 'anna'));
  logEvent('Ticketing', 'Payment cancelled');
  expect(errorReporter.leaveBreadcrumb).toHaveBeenLastCalledWith(
    "Event 'Payment cancelled' could not be logged in PostHog. PostHog is undefined.",
    undefined,
  );

  rerender(draw(true, 'anna'));
  logEvent('Trip search', 'Search performed', { numberOfHits: 8 });
  expect(client.capture).toHaveBeenCalledWith('Trip search: Search performed', { numberOfHits: 8 });
  rerender(draw(true, 'bert'));
  expect(client.identify.mock.calls.map(([userId]) => userId)).toEqual(['anna', 'bert']);

  rerender(draw(false, 'bert'));
  logEvent('Ticketing', 'Payment cancelled');
  expect(client.stop).toHaveBeenCalledOnce();
  expect(client.capture).toHaveBeenCalledOnce();
});
