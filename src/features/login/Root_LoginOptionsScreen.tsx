import type { StackNavigationProp } from '@react-navigation/stack';
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight, ExternalLink } from '@/ui/theme/icons/navigation';
import { getLeaveButton } from './getLeaveButton';
import { LoginHeading } from './LoginHeading';
import { LoginPage } from './LoginPage';
import { LoginSpinner } from './LoginSpinner';
import { LoginText } from './LoginText';
import { useLateTicketWarning } from './useLateTicketWarning';
import { useVippsLogin } from './vipps/useVippsLogin';
import { VippsLoginButton } from './vipps/VippsLoginButton';

interface Props {
  navigation: StackNavigationProp<RootRouteParams>;
  route: { params?: RootRouteParams['Root_LoginOptionsScreen'] };
}

/** Also the first screen of the app, for whoever has not used it before. */
export function Root_LoginOptionsScreen({ navigation, route }: Props) {
  const { showGoBack, transitionOverride } = route.params ?? {};
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const termsUrl = useTextForLanguage(useFirestoreConfigurationContext().configurableLinks?.termsInfo);
  const { isBusy, error, openVipps } = useVippsLogin();
  useLateTicketWarning();
  const backgroundColor = theme.color.background.accent[0];
  const { title, selectLoginMethod, options, termsOfUse } = LoginTexts.logInOptions;

  const openConsequences = () => {
    // Not twice for two quick presses.
    if (!navigation.isFocused()) return;
    navigation.push('Root_PurchaseAsAnonymousConsequencesScreen', { showLoginButton: false });
  };

  return (
    <LoginPage
      header={{
        title: t(title),
        leftButton: showGoBack ? getLeaveButton(transitionOverride) : undefined,
        globalMessageContext: GlobalMessageContextEnum.appLogin,
      }}
    >
      <LoginHeading text={t(title)} takesFocus={false} />
      {isBusy ? <LoginSpinner /> : null}
      {error && error !== 'access_denied' ? (
        <MessageInfoBox type="error" message={t(LoginTexts.vipps.errors[error])} a11yLiveRegion="polite" />
      ) : null}
      <LoginText>{t(selectLoginMethod)}</LoginText>
      <View style={styles.buttons}>
        <VippsLoginButton onPress={openVipps} disabled={isBusy} />
        <Button
          expanded
          text={t(options.phoneAndCode.label)}
          accessibilityHint={t(options.phoneAndCode.a11yLabel)}
          rightIcon={{ svg: ArrowRight }}
          onPress={() => openRoute('Root_LoginPhoneInputScreen')}
          disabled={isBusy}
          testID="chooseLoginPhoneButton"
        />
        <Button
          expanded
          mode="secondary"
          backgroundColor={backgroundColor}
          text={t(options.anonymous.label)}
          accessibilityHint={t(options.anonymous.a11yLabel)}
          rightIcon={{ svg: ArrowRight }}
          onPress={openConsequences}
          disabled={isBusy}
          testID="useAppAnonymouslyButton"
        />
      </View>
      {termsUrl ? (
        <Button
          mode="tertiary"
          backgroundColor={backgroundColor}
          text={t(termsOfUse)}
          accessibilityRole="link"
          rightIcon={{ svg: ExternalLink }}
          onPress={() => openInAppBrowser(termsUrl, { dismissButton: 'done' })}
          style={styles.terms}
        />
      ) : null}
    </LoginPage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  buttons: { gap: spacing.medium },
  terms: { alignSelf: 'center' },
}));
