import { View } from 'react-native';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { StyleSheet } from '@/ui/theme';
import { AccountInspectors } from './info/AccountInspectors';
import { BeaconsTools } from './info/BeaconsTools';
import { FeatureToggleOverrides } from './info/FeatureToggleOverrides';
import { MobileTokenTools } from './info/MobileTokenTools';
import { NotificationTools } from './info/NotificationTools';
import { OnboardingTools } from './info/OnboardingTools';
import { PreferencesInspector } from './info/PreferencesInspector';
import { RemoteConfigInspector } from './info/RemoteConfigInspector';
import { ResetsAndSwitches } from './info/ResetsAndSwitches';
import { StorageInspector } from './info/StorageInspector';

/** Tells developers why the app is as it is, and lets them change it. In English only. */
export function Profile_DebugInfoScreen() {
  const styles = useStyles();
  return (
    <FullScreenView
      headerProps={{
        title: 'Debug info',
        leftButton: { type: 'back', withIcon: true },
        rightButton: { type: 'chat' },
      }}
    >
      <View style={styles.content} testID="debugInfoScrollView">
        <OnboardingTools />
        <ResetsAndSwitches />
        <FeatureToggleOverrides />
        <AccountInspectors />
        <RemoteConfigInspector />
        <NotificationTools />
        <StorageInspector />
        <PreferencesInspector />
        <MobileTokenTools />
        <BeaconsTools />
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, padding: spacing.medium },
}));
