import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';

/** A stack of screens by their names, which can stand as a screen in another. */
export function createStack(screens: Record<string, ComponentType<any>>) {
  const { Navigator, Screen } = createStackNavigator();
  return () => (
    <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name} component={component} />
      ))}
    </Navigator>
  );
}
