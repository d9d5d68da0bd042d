import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import { screenLayout } from './laterScreen';
import { screenOptions } from './screenOptions';

/** A screen for each route, or none while the route is closed. The tab opens with the first one. */
export type TabScreens<Params extends ParamListBase> = {
  [Name in keyof Params]: ComponentType<{ route: RouteProp<Params, Name>; navigation: any }> | undefined;
};

interface TabStackProps<Params extends ParamListBase> {
  screens: TabScreens<Params>;
  initialParams?: Partial<Params>;
  options?: ComponentProps<typeof Stack.Navigator>['screenOptions'];
}

const Stack = createStackNavigator();

export const TabStack = <Params extends ParamListBase>({
  screens,
  initialParams,
  options = screenOptions('slide-from-right', { headerShown: false }),
}: TabStackProps<Params>) => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={options}>
    {Object.entries(screens).map(
      ([name, component]) =>
        component && (
          <Stack.Screen key={name} name={name} component={component} initialParams={initialParams?.[name]} />
        ),
    )}
  </Stack.Navigator>
);
