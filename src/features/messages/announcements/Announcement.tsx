/*
 * Draws one announcement as a card: a summary with picture, title and close button, and below it a
 * row that carries out the announcement's action. The action type decides whether a press opens
 * the full text in a bottom sheet or follows a link, and also which icon, role and hint the row
 * gets. Closing goes through the announcements context, which the list reads too, so the card
 * removes nothing itself. Both presses are logged with the announcement's id.
 */
import { useRef } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { DashboardTexts } from '@/core/translations/DashboardTexts';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openPublishedUrl } from '@/platform/openUrl';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useAnnouncementsContext } from './AnnouncementsContext';
import { AnnouncementSheet } from './AnnouncementSheet';
import { ActionType, type AnnouncementRecord } from './types';

interface AnnouncementProps {
  announcement: AnnouncementRecord;
  /**
   * Goes on the outer section; the list uses it to give cards in a sideways row a fixed width.
   */
  style?: StyleProp<ViewStyle>;
}

/** A piece of news in short, with what to do about it. */
export function Announcement({ announcement, style }: AnnouncementProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const analytics = useAnalyticsContext();
  const { open: openSheet } = useBottomSheetContext();
  // Points at the action row and is handed over when the sheet is opened from it.
  const actionRef = useRef<View>(null);
  // The summary title may be missing; the full title then stands in, both on the card and in the
  // default label of the action row.
  const { id, summaryTitle, fullTitle, summary, summaryImage, isDismissable, actionButton } = announcement;
  const { actionType, label, url } = actionButton;
  const title = getTextForLanguage(summaryTitle ?? fullTitle, language);
  const texts = DashboardTexts.announcemens.buttonAction;

  // Logs first, so a press counts even when the link fails to open. A bottom sheet action ignores
  // any url; the other types need one, and without it the press is only logged.
  const act = () => {
    analytics.logEvent('Dashboard', 'Announcement pressed', { id });
    if (actionType === ActionType.bottom_sheet) {
      openSheet(() => <AnnouncementSheet announcement={announcement} />, actionRef);
    } else if (url) {
      // Nothing awaits this promise, so a failure has to be caught here; it is reported, and the
      // card stays as it was.
      openPublishedUrl(url).catch(notifyBugsnag);
    }
  };

  // The close button is left out only when isDismissable is exactly false, so an announcement that
  // doesn't mention it can be closed. An empty label counts as missing because of the ||: a card
  // titled "City bikes" then gets "Read more about City bikes" in English. Deep links and external
  // links both have the link role, but only external ones get the external icon.
  return (
    <Section style={style} testID="announcement">
      <GenericSectionItem style={styles.summary}>
        <View style={styles.row}>
          {summaryImage ? <Image source={{ uri: summaryImage }} style={styles.image} /> : null}
          <View style={styles.texts}>
            <View style={styles.titleRow}>
              <ThemeText typography="body__primary--bold" style={styles.title}>
                {title}
              </ThemeText>
              {isDismissable === false ? null : <CloseButton announcement={announcement} />}
            </View>
            <ThemeText>{getTextForLanguage(summary, language)}</ThemeText>
          </View>
        </View>
      </GenericSectionItem>
      <LinkSectionItem
        text={getTextForLanguage(label, language) || t(texts.defaultLabel(title))}
        textType="body__secondary"
        icon={actionType === ActionType.external ? 'external-link' : 'arrow-right'}
        accessibility={{
          accessibilityRole: actionType === ActionType.bottom_sheet ? 'button' : 'link',
          accessibilityHint: t(texts.a11yHint[actionType]),
        }}
        onPress={act}
        ref={actionRef}
      />
    </Section>
  );
}

function CloseButton({ announcement }: AnnouncementProps) {
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const analytics = useAnalyticsContext();
  const { dismissAnnouncement } = useAnnouncementsContext();

  // The animation is asked for before the dismissal, since it applies to the next change of
  // layout, which is the card going away.
  const dismiss = () => {
    animateNextChange();
    dismissAnnouncement(announcement);
    analytics.logEvent('Dashboard', 'Announcement dismissed', { id: announcement.id });
  };
  return (
    <PressableOpacity
      {...accessibilityProps({
        role: 'button',
        label: t(ScreenHeaderTexts.headerButton.close.text),
        hint: t(DashboardTexts.announcemens.announcement.closeA11yHint),
      })}
      onPress={dismiss}
      hitSlop={insets.all(spacing.medium)}
      testID="closeAnnouncement"
    >
      <ThemeIcon svg={Close} />
    </PressableOpacity>
  );
}

/**
 * The title may shrink, so a long one wraps instead of pushing the close button out of the row.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  summary: { flexGrow: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  image: { width: 50, height: 50, borderRadius: border.radius.regular },
  texts: { flex: 1, gap: spacing.xSmall },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.small },
  title: { flexShrink: 1 },
}));
