import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { TabRouteParams } from '@/core/navigation/routeParams';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { useOnPushNotificationOpened } from '@/features/notifications/useOnPushNotificationOpened';
import { useOnboardingFlow } from '@/features/onboarding/useOnboardingFlow';
import { useOnboardingNavigation } from '@/features/onboarding/useOnboardingNavigation';
import { ThemeText } from '@/ui/components/ThemeText';
import { useBottomNavigationStyles } from '@/ui/components/useBottomNavigationStyles';
import { textTypeStyles, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { screenLayout } from './laterScreen';
import { settingToRouteName } from './settingToRouteName';
import { type TabItem, tabs } from './tabs';
import { useLabelRoom } from './useLabelRoom';

const Tab = createBottomTabNavigator<TabRouteParams>();

const tabNames = Object.keys(tabs) as (keyof TabRouteParams)[];

const ICON_ROOM = 28;

export function Root_TabNavigatorStack() {
  const { theme } = useThemeContext();
  const { t } = useTranslation();
  const { preferences } = usePreferencesContext();
  const { customerNumber } = useAuthContext();
  const { minHeight, paddingBottom } = useBottomNavigationStyles();
  const fontScale = useFontScale();
  const { labelRoom, followLabel } = useLabelRoom();
  useOpenNextOnboardingSection();
  useOnPushNotificationOpened();

  const { color, border } = theme;
  const toOptions = ({ label, a11yLabel = label, icon, openIcon, testID, ...tab }: TabItem) => ({
    title: t(label),
    freezeOnBlur: tab.freezeOnBlur,
    tabBarAccessibilityLabel: t(a11yLabel),
    tabBarButtonTestID: testID,
    tabBarLabel: ({ color: textColor }: { color: string }) => (
      <ThemeText
        typography="body__secondary"
        color={textColor}
        style={{ textAlign: 'center', lineHeight: textTypeStyles.body__secondary.fontSize }}
        maxFontSizeMultiplier={1.2}
        {...followLabel(testID)}
      >
        {t(label)}
      </ThemeText>
    ),
    tabBarIcon: ({ color: iconColor, focused }: { color: string; focused: boolean }) => (
      <ThemeIcon
        svg={focused ? openIcon : icon}
        color={iconColor}
        notification={
          tab.invitesToLogin && customerNumber === undefined
            ? {
                color: color.status.error.primary,
                backgroundColor: color.interactive[2].default,
              }
            : undefined
        }
      />
    ),
  });

  return (
    <Tab.Navigator
      screenLayout={screenLayout}
      initialRouteName={settingToRouteName(preferences.startScreen)}
      screenOptions={{
        headerShown: false,
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: color.interactive[2].outline.background,
        tabBarInactiveTintColor: color.foreground.dynamic.secondary,
        // The icons grow with the text, and would else cover their labels.
        tabBarIconStyle: { height: ICON_ROOM * fontScale },
        tabBarStyle: {
          borderTopWidth: border.width.slim,
          borderTopColor: color.border.primary.background,
          backgroundColor: color.interactive[2].default.background,
          minHeight: minHeight + labelRoom,
          paddingBottom,
        },
      }}
    >
      {tabNames.map((name) => (
        <Tab.Screen key={name} name={name} component={tabs[name].component} options={toOptions(tabs[name])} />
      ))}
    </Tab.Navigator>
  );
}

/** Opens an onboarding step that comes up while nothing covers the tabs. */
function useOpenNextOnboardingSection() {
  const { nextOnboardingSection } = useOnboardingFlow(true);
  const { goToScreen } = useOnboardingNavigation();
  const isFocused = useIsFocused();
  const screen = nextOnboardingSection?.initialScreen;
  const name = screen?.name;
  useEffect(() => {
    if (isFocused && name) goToScreen(false, screen);
    // Only a new section opens a screen: not the return to the tabs.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [name]);
}
