import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, waitFor } from '@testing-library/react';
import type { ComponentType, PropsWithChildren } from 'react';
import { expect, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { AuthContextState } from '@/core/auth/AuthContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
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

const Stack = createStackNavigator();

/** As in the app, nothing shows until the onboarding is known. */
const WhenLoaded = ({ children }: PropsWithChildren) => (useOnboardingContext().isLoading ? null : children);

/** Draws several screens, for a traveller who goes from one to the other. The last of the open ones is in front. */
export async function renderRoutes(
  screens: Record<string, ComponentType<any>>,
  openRoutes: OpenRoute[],
  { auth, ...traveller }: Traveller = {},
) {
  const account = createAccount({
    authStatus: 'authenticated',
    authenticationType: 'anonymous',
    userId: 'anna',
    ...auth,
  });
  const travelToken = createTravelToken(traveller.travelToken);
  const draw = (shownAccount: AuthContextState) => (
    <Surroundings {...traveller} auth={shownAccount} travelToken={travelToken}>
      <WhenLoaded>
        <NavigationContainer ref={navigationRef} initialState={{ routes: openRoutes }}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            {Object.entries(screens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </WhenLoaded>
    </Surroundings>
  );
  const { rerender } = render(draw(account));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  const changeAccount = (changes: Partial<AuthContextState>) => rerender(draw({ ...account, ...changes }));
  return { ...account, ...travelToken, changeAccount };
}

export const getOpenRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
