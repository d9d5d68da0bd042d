import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { StyleSheet } from '@/ui/theme';
import { Ticketing_TicketTabNavStack } from './Ticketing_TicketTabNavStack';

export function Ticketing_RootScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <FullScreenHeader
        title={t(TicketingTexts.header.title)}
        rightButton={{ type: 'chat' }}
        globalMessageContext={GlobalMessageContextEnum.appTicketing}
      />
      <Ticketing_TicketTabNavStack />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color }) => ({
  screen: { flex: 1, backgroundColor: color.background.accent[0].background },
}));
