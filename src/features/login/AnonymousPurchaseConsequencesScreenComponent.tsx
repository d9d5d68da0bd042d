import { View } from 'react-native';
import { AnonymousPurchasesTexts } from '@/core/translations/AnonymousPurchasesTexts';
import { useTranslation } from '@/core/translations/commons';
import { OnboardingFullScreenView } from '@/features/onboarding/OnboardingFullScreenView';
import type { HeaderButtonProps } from '@/ui/components/HeaderButton';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Support } from '@/ui/theme/icons/actions';
import { Phone } from '@/ui/theme/icons/devices';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { Receipt } from '@/ui/theme/icons/ticketing';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { LoginHeading } from './LoginHeading';

interface AnonymousPurchaseConsequencesProps {
  onPressContinueWithoutLogin: () => void;
  /** Without it, accepting is all there is to do. */
  onPressLogin?: () => void;
  leftButton: HeaderButtonProps;
}

const { title, messages, button } = AnonymousPurchasesTexts.consequences;
const icons = [Phone, Receipt, Support];

export function AnonymousPurchaseConsequencesScreenComponent({
  onPressContinueWithoutLogin,
  onPressLogin,
  leftButton,
}: AnonymousPurchaseConsequencesProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const accept = { text: t(button.accept.label), onPress: onPressContinueWithoutLogin };

  return (
    <OnboardingFullScreenView
      fullScreenHeaderProps={{ leftButton, setFocusOnLoad: false }}
      {...(onPressLogin
        ? {
            footerButton: { text: t(button.login.label), onPress: onPressLogin },
            testID: 'logIn',
            secondaryFooterButton: accept,
            secondaryTestID: 'acceptLimitations',
          }
        : { footerButton: { ...accept, rightIcon: { svg: ArrowRight } }, testID: 'acceptLimitations' })}
    >
      <View style={styles.content}>
        <LoginHeading text={t(title)} typography="heading--big" />
        {messages.map((message, index) => (
          <Consequence key={index} icon={icons[index]!} text={t(message)} />
        ))}
      </View>
    </OnboardingFullScreenView>
  );
}

function Consequence({ icon, text }: { icon: Drawing; text: string }) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View style={styles.consequence}>
      <ThemeIcon svg={icon} size="large" color={theme.color.background.accent[0]} />
      <ThemeText color={theme.color.background.accent[1]} style={styles.text}>
        {text}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  content: { gap: spacing.medium, paddingVertical: spacing.large },
  consequence: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.accent[1].background,
  },
  text: { flex: 1 },
}));
