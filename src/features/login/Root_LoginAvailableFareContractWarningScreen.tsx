import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { FareContractOrReservation } from '@/features/fare-contracts/FareContractOrReservation';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { LoginHeading } from './LoginHeading';
import { LoginPage } from './LoginPage';
import { LoginText } from './LoginText';

type Props = StackScreenProps<RootRouteParams, 'Root_LoginAvailableFareContractWarningScreen'>;

const texts = LoginTexts.availableFareContractPrompt;

/** A ticket bought without a login stays behind when its owner logs in. */
export function Root_LoginAvailableFareContractWarningScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { enable_vipps_login: isVippsLoginEnabled } = useRemoteConfigContext();
  const { reservations } = useTicketingContext();
  const { fareContracts } = useFareContracts({ availability: 'available' });
  const isOnlyReserved = fareContracts.length === 0 && reservations.length > 0;
  const ticketToLose = fareContracts[0] ?? reservations[0];

  return (
    <LoginPage
      header={{ title: t(texts.header), leftButton: { type: 'back' } }}
      footer={
        <FullScreenFooter>
          <View style={styles.buttons}>
            <Button
              expanded
              interactiveColor={theme.color.interactive.destructive}
              text={t(texts.logInAndDeleteButton)}
              onPress={() =>
                isVippsLoginEnabled
                  ? // Not back to one that is open below, from where the warning would come again.
                    navigation.navigate('Root_LoginOptionsScreen', { showGoBack: true })
                  : openRoute('Root_LoginPhoneInputScreen', { transitionOverride: 'slide-from-bottom' })
              }
            />
            <Button expanded text={t(texts.cancelButton)} onPress={() => navigation.goBack()} />
          </View>
        </FullScreenFooter>
      }
    >
      <LoginHeading text={t(texts.title)} typography="body__primary--big--bold" />
      <View {...accessibilityProps({ isGrouped: true })}>
        <LoginText isMarkdown>{t(isOnlyReserved ? texts.ticketReservationBody : texts.body)}</LoginText>
      </View>
      {ticketToLose ? (
        <View style={styles.ticket}>
          <FareContractOrReservation
            fcOrReservation={ticketToLose}
            index={0}
            isStatic
            onPressFareContract={() => undefined}
          />
        </View>
      ) : null}
    </LoginPage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  buttons: { gap: spacing.medium, marginTop: spacing.medium, marginHorizontal: spacing.medium },
  ticket: { opacity: 0.6, pointerEvents: 'none' },
}));
