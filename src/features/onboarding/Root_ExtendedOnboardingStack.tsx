import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ExtendedOnboardingRouteParams } from '@/core/navigation/routeParams';
import { useThemeContext } from '@/ui/theme';
import { ExtendedOnboarding_AlsoGoodToKnowScreen } from './ExtendedOnboarding_AlsoGoodToKnowScreen';
import { ExtendedOnboarding_GoodToKnowScreen } from './ExtendedOnboarding_GoodToKnowScreen';
import { PageIndicator } from './PageIndicator';

const Pages = createMaterialTopTabNavigator<ExtendedOnboardingRouteParams>();

/** What new travellers should know, page by page. */
export function Root_ExtendedOnboardingStack() {
  const { color } = useThemeContext().theme;
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: color.background.accent[0].background }}>
      <Pages.Navigator tabBarPosition="bottom" tabBar={PageIndicator}>
        <Pages.Screen
          name="ExtendedOnboarding_GoodToKnowScreen"
          component={ExtendedOnboarding_GoodToKnowScreen}
        />
        <Pages.Screen
          name="ExtendedOnboarding_AlsoGoodToKnowScreen"
          component={ExtendedOnboarding_AlsoGoodToKnowScreen}
        />
      </Pages.Navigator>
    </SafeAreaView>
  );
}
