import { View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { TicketSplash } from '@/ui/theme/illustrations/tickets';
import { UpgradeSplashTexts } from './UpgradeSplashTexts';

/** For an app too old to sell tickets. */
export function UpgradeSplash() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <MessageInfoBox
        type="warning"
        title={t(UpgradeSplashTexts.title)}
        message={t(UpgradeSplashTexts.paragraph1)}
      />
      <View style={styles.picture}>{TicketSplash({ theme, width, height: width / 2 })}</View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, padding: spacing.medium, backgroundColor: color.background.neutral[1].background },
  picture: { position: 'absolute', bottom: 0, left: 0, paddingBottom: spacing.large },
}));
