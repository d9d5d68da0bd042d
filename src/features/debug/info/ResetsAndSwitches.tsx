import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { StorageModelKeysEnum, storage } from '@/core/storage/storage';
import { useAnnouncementsContext } from '@/features/messages/announcements/AnnouncementsContext';
import { useGlobalMessagesContext } from '@/features/messages/global-messages/GlobalMessagesContext';
import { shareTravelHabitsSessionCountKey } from '@/features/onboarding/useShouldShowShareTravelHabitsScreen';
import { settings } from '@/platform/settings';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { setClipboard } from './setClipboard';
import { TEST_REPORT, provokeError } from './testReports';

const switches = [
  { text: 'Toggle test-ID', preference: 'showTestIds' },
  { text: 'Display seconds in trip planner', preference: 'debugShowSeconds' },
  { text: 'Show prediction inaccurate info', preference: 'debugPredictionInaccurate' },
] as const;

/** What already holds a stored value keeps it until it reads the store again. */
const storeResets = [
  ['Reset feedback displayStats', '@ORV_feedback_display_stats', ''],
  ['Reset frontpage favourite departures', '@ORV_user_frontpage_departures', '[]'],
  ['Reset user map filters', '@ORV_user_map_filters', ''],
  ['Reset travel search filters', '@ORV_user_travel_search_filters_v2', ''],
] as const;

export function ResetsAndSwitches() {
  const { preferences, setPreference } = usePreferencesContext();
  const { userId, retryAuth } = useAuthContext();
  const { refresh } = useRemoteConfigContext();
  const { resetDismissedGlobalMessages } = useGlobalMessagesContext();
  const { resetDismissedAnnouncements } = useAnnouncementsContext();
  const scriptError = provokeError();

  const copyFirestoreLink = () => {
    const { customerConsoleUrl } = settings;
    if (userId && customerConsoleUrl) void setClipboard(customerConsoleUrl + userId);
  };

  return (
    <Section>
      <LinkSectionItem
        text="Reset shareTravelHabits session counter"
        onPress={() => storage.set(shareTravelHabitsSessionCountKey, '0')}
      />
      {switches.map(({ text, preference }) => (
        <ToggleSectionItem
          key={preference}
          text={text}
          value={preferences[preference]}
          onValueChange={(isOn) => setPreference({ [preference]: isOn })}
        />
      ))}
      <LinkSectionItem
        text="Send test Bugsnag report (name/message)"
        subtitle={JSON.stringify(TEST_REPORT)}
        onPress={() => notifyBugsnag(TEST_REPORT)}
      />
      <LinkSectionItem
        text="Send test Bugsnag report (TypeError)"
        subtitle={scriptError.message}
        onPress={() => notifyBugsnag(scriptError)}
      />
      <LinkSectionItem text="Reset dismissed Global messages" onPress={resetDismissedGlobalMessages} />
      <LinkSectionItem text="Reset dismissed Announcements" onPress={resetDismissedAnnouncements} />
      <LinkSectionItem
        text="Copy link to customer in Firestore (staging)"
        icon="arrow-upleft"
        onPress={copyFirestoreLink}
      />
      <LinkSectionItem text="Force refresh auth state" onPress={retryAuth} />
      <LinkSectionItem text="Force refresh remote config" onPress={refresh} />
      {storeResets.map(([text, key, value]) => (
        <LinkSectionItem key={key} text={text} onPress={() => storage.set(key, value)} />
      ))}
      <LinkSectionItem
        text="Reset one time popovers"
        onPress={() => storage.remove(StorageModelKeysEnum.OneTimePopOver)}
      />
    </Section>
  );
}
