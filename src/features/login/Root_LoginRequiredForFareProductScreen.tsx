import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { Psst, TicketIllustration } from '@/ui/theme/illustrations/tickets';
import { LoginHeading } from './LoginHeading';
import { LoginPage } from './LoginPage';
import { LoginText } from './LoginText';
import { useOpenLogin } from './useOpenLogin';

type Props = StackScreenProps<RootRouteParams, 'Root_LoginRequiredForFareProductScreen'>;

const texts = LoginTexts.onboarding;

/** For a ticket that only logged-in travellers can buy. */
export function Root_LoginRequiredForFareProductScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const openLogin = useOpenLogin('slide-from-bottom');
  const productName = useTextForLanguage(route.params.selection.fareProductTypeConfig.name) ?? '';

  return (
    <LoginPage header={{ leftButton: { type: 'cancel' } }}>
      <LoginHeading text={`${productName} - ${t(texts.title)}`} />
      <LoginText testID="logInPurchaseDescription">{t(texts.description)}</LoginText>
      <View style={styles.picture}>{TicketIllustration({ theme })}</View>
      <Button
        expanded
        text={t(texts.button)}
        rightIcon={{ svg: ArrowRight }}
        onPress={openLogin}
        testID="logInButton"
      />
      <PressableOpacity
        {...accessibilityProps({ role: 'button' })}
        onPress={() => navigation.goBack()}
        testID="logInLaterButton"
      >
        <LoginText>{t(texts.laterButton)}</LoginText>
      </PressableOpacity>
      <View style={styles.encouragement}>
        <View style={styles.picture}>{Psst({ theme })}</View>
        <LoginText typography="body__primary--bold">{t(texts.carrotTitle)}</LoginText>
        <LoginText>{t(texts.carrotBody)}</LoginText>
      </View>
    </LoginPage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  picture: { alignItems: 'center' },
  encouragement: { gap: spacing.small, marginTop: spacing.large },
}));
