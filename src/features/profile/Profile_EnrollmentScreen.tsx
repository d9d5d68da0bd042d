/*
 * Takes an invitation code, sends it and tells how it went. The screen owns the typed code, while
 * a hook owns the progress and the sending; the progress alone decides which message, spinner or
 * input is shown. On success the groups are first set as analytics properties and then the remote
 * config is refreshed, in that order.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { setAnalyticsProperties } from '@/platform/screenAnalytics';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { enrollIntoBetaGroups } from './enrollmentApi';
import { EnrollmentTexts } from './EnrollmentTexts';
import { ProfilePage } from './ProfilePage';

/**
 * The input and the button are there in 'typing' and 'refused', the spinner in 'sending', and in
 * 'enrolled' only the message is left.
 */
type Progress = 'typing' | 'sending' | 'refused' | 'enrolled';

/** Invited travellers join a group here that tries out what is new. */
export function Profile_EnrollmentScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  // Kept here and not next to the input, which is unmounted during 'sending': after a refusal the
  // code is still there to be corrected.
  const [code, setCode] = useState('');
  const { progress, enroll } = useEnrollment();

  return (
    <ProfilePage title={t(EnrollmentTexts.header)}>
      <View style={styles.content}>
        <EnrollmentMessage progress={progress} />
        {progress === 'sending' ? <Spinner /> : null}
        {progress === 'typing' || progress === 'refused' ? (
          <>
            <TextInputSectionItem
              radius="top-bottom"
              label={t(EnrollmentTexts.label)}
              value={code}
              onChangeText={setCode}
              autoCapitalize="none"
            />
            <Button
              expanded
              interactiveColor={theme.color.interactive[0]}
              leftIcon={{ svg: Confirm }}
              text={t(EnrollmentTexts.button)}
              onPress={() => enroll(code)}
              disabled={!code}
            />
          </>
        ) : null}
      </View>
    </ProfilePage>
  );
}

/**
 * The two outcomes are live regions, so that a screen reader tells of them when they appear. The
 * info text is there from the start and stays while the code is sent.
 */
function EnrollmentMessage({ progress }: { progress: Progress }) {
  const { t } = useTranslation();
  if (progress === 'enrolled') {
    return <MessageInfoBox type="valid" message={t(EnrollmentTexts.success)} a11yLiveRegion="polite" />;
  }
  if (progress === 'refused') {
    return <MessageInfoBox type="warning" message={t(EnrollmentTexts.warning)} a11yLiveRegion="polite" />;
  }
  return <MessageInfoBox type="info" message={t(EnrollmentTexts.info)} />;
}

function useEnrollment() {
  const { refresh } = useRemoteConfigContext();
  const [progress, setProgress] = useState<Progress>('typing');

  const enroll = async (code: string) => {
    // Comes before the request, because it takes the button away and so prevents a second press
    // while the first is under way.
    setProgress('sending');
    try {
      // Groups such as ['a', 'b'] become the properties { a: 'true', b: 'true' } below.
      const { status, groups } = await enrollIntoBetaGroups(code);
      if (status !== 'ok') return setProgress('typing');
      // The remote config tells the groups by these.
      await setAnalyticsProperties(Object.fromEntries(groups.map((group) => [group, 'true'])));
      // Has to follow the awaited properties, or the config could be fetched without the new
      // groups. It isn't awaited itself, so the success shows at once and a failed refresh doesn't
      // turn into a refusal.
      void refresh();
      setProgress('enrolled');
    } catch (error) {
      // Not the whole error: it holds what was sent.
      console.warn(`The invitation code led nowhere: ${error}`);
      setProgress('refused');
    }
  };

  return { progress, enroll };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
