import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { TabRouteParams } from '@/core/navigation/routeParams';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useOnPushNotificationOpened } from '@/features/notifications/useOnPushNotificationOpened';
import { useOnboardingFlow } from '@/features/onboarding/useOnboardingFlow';
import { useOnboardingNavigation } from '@/features/onboarding/useOnboardingNavigation';
import { ThemeText } from '@/ui/components/ThemeText';
import { useBottomNavigationStyles } from '@/ui/components/useBottomNavigationStyles';
import { textTypeStyles, useThemeContext } from '@/ui/theme';
import {
  Assistant,
  AssistantFill,
  Departures,
  DeparturesFill,
  MapPin,
  MapPinFill,
  Profile,
  ProfileFill,
  Ticketing,
  TicketingFill,
} from '@/ui/theme/icons/tabs';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { TabNav_DashboardStack } from './dashboard/TabNav_DashboardStack';
import { laterScreen } from './laterScreen';
import { screenLayout } from './lazyScreen';
import { settingToRouteName } from './settingToRouteName';
import { useLabelRoom } from './useLabelRoom';

const TabNav_MapStack = laterScreen('TabNav_MapStack');
const TabNav_DeparturesStack = laterScreen('TabNav_DeparturesStack');
const TabNav_TicketingStack = laterScreen('TabNav_TicketingStack');
const TabNav_ProfileStack = laterScreen('TabNav_ProfileStack');

const Tab = createBottomTabNavigator<TabRouteParams>();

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
  const { navigation } = dictionary;
  const createTab = ({ label, a11yLabel = label, icon, openIcon, testID, hasDot = false }: TabLook) => ({
    title: label,
    tabBarAccessibilityLabel: a11yLabel,
    tabBarButtonTestID: testID,
    tabBarLabel: ({ color: textColor }: { color: string }) => (
      <ThemeText
        typography="body__secondary"
        color={textColor}
        style={{ textAlign: 'center', lineHeight: textTypeStyles.body__secondary.fontSize }}
        maxFontSizeMultiplier={1.2}
        onLayout={followLabel(testID)}
      >
        {label}
      </ThemeText>
    ),
    tabBarIcon: ({ color: iconColor, focused }: { color: string; focused: boolean }) => (
      <ThemeIcon
        svg={focused ? openIcon : icon}
        color={iconColor}
        notification={
          hasDot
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
      <Tab.Screen
        name="TabNav_DashboardStack"
        component={TabNav_DashboardStack}
        options={createTab({
          label: t(navigation.assistant),
          a11yLabel: t(navigation.assistant_a11y),
          icon: Assistant,
          openIcon: AssistantFill,
          testID: 'assistantTab',
        })}
      />
      <Tab.Screen
        name="TabNav_MapStack"
        component={TabNav_MapStack}
        options={{
          ...createTab({ label: t(navigation.map), icon: MapPin, openIcon: MapPinFill, testID: 'mapTab' }),
          freezeOnBlur: false,
        }}
      />
      <Tab.Screen
        name="TabNav_DeparturesStack"
        component={TabNav_DeparturesStack}
        options={createTab({
          label: t(navigation.nearby),
          icon: Departures,
          openIcon: DeparturesFill,
          testID: 'departuresTab',
        })}
      />
      <Tab.Screen
        name="TabNav_TicketingStack"
        component={TabNav_TicketingStack}
        options={createTab({
          label: t(navigation.ticketing),
          icon: Ticketing,
          openIcon: TicketingFill,
          testID: 'ticketsTab',
        })}
      />
      <Tab.Screen
        name="TabNav_ProfileStack"
        component={TabNav_ProfileStack}
        options={createTab({
          label: t(navigation.profile),
          a11yLabel: t(navigation.profile_a11y),
          icon: Profile,
          openIcon: ProfileFill,
          testID: 'profileTab',
          hasDot: customerNumber === undefined,
        })}
      />
    </Tab.Navigator>
  );
}

interface TabLook {
  label: string;
  a11yLabel?: string;
  icon: typeof Assistant;
  openIcon: typeof Assistant;
  testID: string;
  hasDot?: boolean;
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
