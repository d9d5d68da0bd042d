import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { ActivityIndicatorOverlay } from '@/ui/components/ActivityIndicatorOverlay';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { StyleSheet } from '@/ui/theme';
import { AccountSection } from './home/AccountSection';
import { AppFacts } from './home/AppFacts';
import { DeveloperMenu } from './home/DeveloperMenu';
import { InformationSection } from './home/InformationSection';
import { SettingsSection } from './home/SettingsSection';
import { useLogOut } from './home/useLogOut';
import { ProfileTexts } from './ProfileTexts';

const { account, settings, newFeatures, favorites, information } = ProfileTexts.sections;

export function Profile_RootScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { enable_ticketing: isTicketingEnabled } = useRemoteConfigContext();
  const { customerProfile } = useTicketingContext();
  const { askToLogOut, isLoggingOut } = useLogOut();
  const isLogOutSlow = useDelayGate(400, isLoggingOut) && isLoggingOut;

  return (
    <View style={styles.page}>
      <FullScreenView headerProps={{ title: t(ProfileTexts.header.title), rightButton: { type: 'chat' } }}>
        <View style={styles.content} testID="profileHomeScrollView">
          <ContentHeading text={t(account.heading)} />
          <AccountSection onPressLogOut={askToLogOut} />

          <ContentHeading text={t(settings.heading)} />
          <SettingsSection />

          <ContentHeading text={t(newFeatures.heading)} />
          <Section>
            <LinkSectionItem
              text={t(settings.linkSectionItems.enrollment.label)}
              onPress={() => openRoute('Profile_EnrollmentScreen')}
              testID="invitationCodeButton"
            />
          </Section>

          <ContentHeading text={t(favorites.heading)} />
          <Section>
            <LinkSectionItem
              text={t(favorites.linkSectionItems.places.label)}
              accessibility={{ accessibilityHint: t(favorites.linkSectionItems.places.a11yHint) }}
              onPress={() => openRoute('Profile_FavoriteListScreen')}
              testID="favoriteLocationsButton"
            />
            <LinkSectionItem
              text={t(favorites.linkSectionItems.departures.label)}
              accessibility={{ accessibilityHint: t(favorites.linkSectionItems.departures.a11yHint) }}
              onPress={() => openRoute('Profile_FavoriteDeparturesScreen')}
              testID="favoriteDeparturesButton"
            />
          </Section>

          {isTicketingEnabled ? (
            <>
              <ContentHeading text={t(information.heading)} />
              <InformationSection />
            </>
          ) : null}
          {__DEV__ || customerProfile?.debug ? <DeveloperMenu /> : null}
          <AppFacts />
        </View>
      </FullScreenView>
      {isLogOutSlow ? <ActivityIndicatorOverlay /> : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  page: { flex: 1 },
  content: { margin: spacing.medium, gap: spacing.small },
}));
