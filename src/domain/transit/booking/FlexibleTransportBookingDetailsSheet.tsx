import { Dimensions, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { insets } from '@/core/utils/insets';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openPublishedUrl } from '@/platform/openUrl';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { OnDemandTransport } from '@/ui/theme/illustrations/tickets';
import { getPublicCodeFromLeg } from '../lineNames';
import type { Leg } from '../tripTypes';
import { BookingInfoBox } from './BookingInfoBox';
import { BookingOptions } from './BookingOptions';
import { useBookingStatus } from './useBookingStatus';

const phone = Dimensions.get('window');
const isSmallPhone = phone.width < 320 || phone.height < 568;

/** Explains the operator's own service on demand, and how a seat in it is booked. */
export function FlexibleTransportBookingDetailsSheet({ leg }: { leg: Leg }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const now = useNow(30 * ONE_SECOND_MS);
  const { bookingArrangements, aimedStartTime } = leg;
  const status = useBookingStatus(bookingArrangements, aimedStartTime, now);
  const publicCode = getPublicCodeFromLeg(leg);
  const texts = TripDetailsTexts.flexibleTransport;

  return (
    <BottomSheetContainer
      title={t(texts.needsBookingWhatIsThisTitle(publicCode))}
      maxHeightValue={0.83}
      fullHeight
    >
      <ScrollView
        style={{ marginBottom: bottom || theme.spacing.medium }}
        contentContainerStyle={styles.content}
      >
        <BookingInfoBox bookingArrangements={bookingArrangements} aimedStartTime={aimedStartTime} now={now} />
        {isSmallPhone ? null : (
          <View style={styles.picture} {...accessibilityProps({ isHidden: true })}>
            <OnDemandTransport height={107} theme={theme} />
          </View>
        )}
        <ThemeText typography="heading__title" accessibilityRole="header">
          {t(texts.contentTitle(publicCode))}
        </ThemeText>
        <View style={styles.steps} {...accessibilityProps({ role: 'list' })}>
          {texts.steps.map((step, index) => (
            <ThemeText key={index} role="listitem">{`${index + 1}. ${t(step)}`}</ThemeText>
          ))}
        </View>
        <ReadMoreLink publicCode={publicCode} />
        {status === 'bookable' ? <BookingOptions bookingArrangements={bookingArrangements} /> : null}
      </ScrollView>
    </BottomSheetContainer>
  );
}

function ReadMoreLink({ publicCode }: { publicCode: string }) {
  const { t } = useTranslation();
  const url = useTextForLanguage(useFirestoreConfigurationContext().configurableLinks?.flexTransportInfo);
  const { readMoreAbout, readMoreAboutA11yHint } = TripDetailsTexts.flexibleTransport;
  return (
    <PressableOpacity
      {...accessibilityProps({ role: 'link', hint: t(readMoreAboutA11yHint(publicCode)) })}
      onPress={() => url && openPublishedUrl(url).catch(notifyBugsnag)}
      hitSlop={insets.symmetric(12, 0)}
    >
      <ThemeText typography="body__primary--underline">{t(readMoreAbout(publicCode))}</ThemeText>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, paddingHorizontal: spacing.medium },
  picture: { alignItems: 'center' },
  steps: { gap: spacing.small },
}));
