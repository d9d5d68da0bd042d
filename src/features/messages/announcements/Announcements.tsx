/*
 * Picks the announcements that are meant for this traveller and lays those that are current out as
 * cards. The outer component asks the context, handing it facts that the announcements' rules may
 * depend on. The inner one is mounted only if something was found; it follows the clock and
 * filters by time range. Cards stand in a sideways row or, for screen readers, below each other.
 */
import { ScrollView, type StyleProp, View, type ViewStyle, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DashboardTexts } from '@/core/translations/DashboardTexts';
import { useNow } from '@/core/utils/useNow';
import { useOnboardingSectionIsOnboarded } from '@/features/onboarding/OnboardingContext';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { isWithinTimeRange } from '../rules/isWithinTimeRange';
import { Announcement } from './Announcement';
import { useAnnouncementsContext } from './AnnouncementsContext';
import type { AnnouncementRecord } from './types';

interface AnnouncementsProps {
  style?: StyleProp<ViewStyle>;
}

/** The operator's news, as cards. Reaches from one edge of the screen to the other. */
export function Announcements({ style }: AnnouncementsProps) {
  const { findAnnouncements } = useAnnouncementsContext();
  const { isConsentGranted } = useBeaconsContext();
  const announcements = findAnnouncements({
    isBeaconsConsentGranted: isConsentGranted,
    shareTravelHabitsIsOnboarded: useOnboardingSectionIsOnboarded('shareTravelHabits'),
  });
  return announcements.length > 0 ? <AnnouncementsOfNow announcements={announcements} style={style} /> : null;
}

/** A component of its own, so that nothing ticks where there is no news. */
function AnnouncementsOfNow({
  announcements,
  style,
}: AnnouncementsProps & { announcements: AnnouncementRecord[] }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { width } = useWindowDimensions();
  // A new time renders the list again, so cards come and go with their time range while the screen
  // stays open.
  const now = useNow(10_000);

  const shown = announcements.filter((announcement) => isWithinTimeRange(announcement, now));
  // Has to stay below the hooks, which must run in the same order in every render.
  if (shown.length === 0) return null;

  // A single card needs no sideways scrolling and takes the full width. In a row, with a screen
  // 400 wide and a spacing of 12, a card is 360 - 24 = 336 wide; the next one starts at 12 + 336 +
  // 12 = 360, which leaves 40 of it in view.
  const isHorizontal = !isScreenReaderEnabled && shown.length > 1;
  // Lets the edge of the next card show.
  const cardWidth = width * 0.9 - 2 * theme.spacing.medium;
  return (
    <View style={[styles.column, style]} testID="announcements">
      <View style={styles.heading}>
        <ContentHeading
          text={t(DashboardTexts.announcemens.header)}
          color={theme.color.background.accent[0]}
        />
      </View>
      <ScrollView
        horizontal={isHorizontal}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {shown.map((announcement) => (
          <Announcement
            key={announcement.id}
            announcement={announcement}
            style={isHorizontal && { width: cardWidth }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the scrolled content, not on the scroll view, so cards slide right to the
 * screen's edges.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  column: { gap: spacing.small },
  heading: { marginHorizontal: spacing.medium },
  cards: { gap: spacing.medium, paddingHorizontal: spacing.medium },
}));
