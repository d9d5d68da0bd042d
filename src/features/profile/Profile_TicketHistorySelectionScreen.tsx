import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { TicketHistoryModeTexts, TicketingTexts } from '@/core/translations/TicketingTexts';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { ProfilePage } from './ProfilePage';

const { historical, sent } = TicketHistoryModeTexts;

export function Profile_TicketHistorySelectionScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isOnBehalfOfEnabled } = useFeatureTogglesContext();
  return (
    <ProfilePage title={t(TicketingTexts.ticketHistory.title)}>
      <Section style={styles.section}>
        <LinkSectionItem
          text={t(historical.title)}
          accessibility={{ accessibilityHint: t(historical.titleA11y) }}
          onPress={() => openRoute('Profile_TicketHistoryScreen', { mode: 'historical' })}
          testID="historicTicketsButton"
        />
        {isOnBehalfOfEnabled ? (
          <LinkSectionItem
            text={t(sent.title)}
            accessibility={{ accessibilityHint: t(sent.titleA11y) }}
            onPress={() => openRoute('Profile_TicketHistoryScreen', { mode: 'sent' })}
            testID="sentToOthersButton"
          />
        ) : null}
      </Section>
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  section: { flex: 1, padding: spacing.medium },
}));
