import { NavigationContainer } from '@react-navigation/native';
import { render, waitFor } from '@testing-library/react';
import type { ComponentType, PropsWithChildren } from 'react';
import { expect, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { AuthContextState } from '@/core/auth/AuthContext';
import { navigationRef } from '@/core/navigation/openRoute';
import type { TicketingContextState } from '@/domain/ticketing/TicketingContext';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { useOnboardingFlow } from '@/features/onboarding/useOnboardingFlow';
import { createStack } from './createStack';
import { Surroundings, type Traveller, createAccount, createTravelToken } from './Surroundings';

/** The operator, for tests: gets each request, such as "get /profile/v1", and its body. Unless told otherwise it never answers. */
export const operator = vi.fn((_request: string, _body?: unknown): Promise<unknown> => new Promise(() => {}));

client.defaults.adapter = async (config) => {
  const body = config.data && JSON.parse(config.data);
  const answer = await operator(`${config.method} ${config.url}`, body);
  return {
    data: answer && JSON.parse(JSON.stringify(answer)),
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  };
};

export const countRequests = (path: string) =>
  operator.mock.calls.filter(([request]) => request.includes(path)).length;

interface OpenRoute {
  name: string;
  params?: object;
}

/** As in the app, nothing shows until the onboarding is known. */
function Navigation({ openRoutes, children }: PropsWithChildren<{ openRoutes?: OpenRoute[] }>) {
  const { isLoading } = useOnboardingContext();
  const { getInitialNavigationContainerState } = useOnboardingFlow();
  if (isLoading) return null;
  const initialState = openRoutes ? { routes: openRoutes } : getInitialNavigationContainerState();
  return (
    <NavigationContainer ref={navigationRef} initialState={initialState}>
      {children}
    </NavigationContainer>
  );
}

/**
 * Draws several screens, for a traveller who goes from one to the other. The last of the open ones is in front. Which
 * are open, the onboarding decides unless the test does.
 */
export async function renderRoutes(
  screens: Record<string, ComponentType<any>>,
  openRoutes?: OpenRoute[],
  { auth, ...traveller }: Traveller = {},
) {
  const account = createAccount({
    authStatus: 'authenticated',
    authenticationType: 'anonymous',
    userId: 'anna',
    ...auth,
  });
  const travelToken = createTravelToken(traveller.travelToken);
  const Screens = createStack(screens);
  const draw = (shownAccount: AuthContextState, news?: Traveller) => (
    <Surroundings {...traveller} {...news} auth={shownAccount} travelToken={travelToken}>
      <Navigation openRoutes={openRoutes}>
        <Screens />
      </Navigation>
    </Surroundings>
  );
  const { rerender } = render(draw(account));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  const changeAccount = (changes: Partial<AuthContextState>) => rerender(draw({ ...account, ...changes }));
  const tellTickets = (news: Partial<TicketingContextState>) => rerender(draw(account, news));
  return { ...account, ...travelToken, changeAccount, tellTickets };
}

export const getOpenRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
