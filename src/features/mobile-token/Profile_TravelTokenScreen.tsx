import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { useTokenToggleDetailsQuery } from '@/domain/mobile-token/useTokenToggleDetailsQuery';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { FaqSection } from './FaqSection';
import { TokenToggleInfo } from './TokenToggleInfo';
import { TravelTokenBox } from './TravelTokenBox';
import { TravelTokenTexts } from './TravelTokenTexts';

const { title, titleWithoutTravelcard } = TravelTokenTexts.travelToken.header;

/** From which phone or travel card the tickets are inspected, and what travellers ask about it. */
export function Profile_TravelTokenScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { disable_travelcard } = useRemoteConfigContext();
  const { data: { toggleLimit, maxToggleLimit } = {} } = useTokenToggleDetailsQuery();
  return (
    <FullScreenView
      headerProps={{
        title: t(disable_travelcard ? titleWithoutTravelcard : title),
        leftButton: { type: 'back', withIcon: true },
      }}
      contentColor={theme.color.background.accent[0]}
    >
      <View style={styles.content}>
        <TravelTokenBox showIfThisDevice alwaysShowErrors />
        {toggleLimit === undefined ? null : (
          <Section>
            <GenericSectionItem>
              <TokenToggleInfo />
            </GenericSectionItem>
          </Section>
        )}
        <FaqSection toggleMaxLimit={maxToggleLimit} />
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, padding: spacing.medium },
}));
