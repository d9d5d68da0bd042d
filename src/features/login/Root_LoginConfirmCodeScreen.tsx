import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { type PhoneSignInError, useAuthContext } from '@/core/auth/AuthContext';
import { endCodeCheck } from '@/core/auth/smsSignIn';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { LoginHeading } from './LoginHeading';
import { LoginPage } from './LoginPage';
import { LoginSpinner } from './LoginSpinner';
import { LoginText } from './LoginText';
import { isTooManyAttempts, useRateLimitWhen } from './useRateLimitWhen';

type Props = StackScreenProps<RootRouteParams, 'Root_LoginConfirmCodeScreen'>;

const texts = LoginTexts.confirmCode;

export function Root_LoginConfirmCodeScreen({ route }: Props) {
  const { phoneNumber } = route.params;
  const { t } = useTranslation();
  const { confirmCode, signInWithPhoneNumber } = useAuthContext();
  const { completeOnboardingSection } = useOnboardingContext();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<PhoneSignInError>();
  const { isRateLimited, rateLimitIfNeeded } = useRateLimitWhen(isTooManyAttempts);

  useEffect(() => endCodeCheck, []);

  const fail = (signInError: PhoneSignInError) => {
    rateLimitIfNeeded(signInError);
    setError(signInError);
    setIsBusy(false);
  };

  const logIn = async () => {
    if (!code || isBusy || isRateLimited) return;
    setIsBusy(true);
    void completeOnboardingSection('userCreation');
    const signInError = await confirmCode(code);
    // Else the new user soon takes the app away from here.
    if (signInError) fail(signInError);
  };

  const resendCode = async () => {
    if (isRateLimited) return;
    setIsBusy(true);
    setError(undefined);
    setCode('');
    const sendError = await signInWithPhoneNumber(phoneNumber, true);
    if (sendError) fail(sendError);
    else setIsBusy(false);
  };

  return (
    <LoginPage
      header={{
        title: t(LoginTexts.logInOptions.title),
        leftButton: { type: 'back' },
        globalMessageContext: GlobalMessageContextEnum.appLoginPhone,
      }}
    >
      <LoginHeading text={t(texts.title)} />
      <LoginText>{t(texts.description(phoneNumber))}</LoginText>
      <Section>
        <TextInputSectionItem
          label={t(texts.input.label)}
          inlineLabel={false}
          placeholder={t(texts.input.placeholder)}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={logIn}
          showClear={code !== ''}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          autoFocus
          testID="loginConfirmCodeInput"
        />
      </Section>
      {isBusy ? (
        <LoginSpinner />
      ) : (
        <>
          {error ? (
            <MessageInfoBox type="error" message={t(texts.errors[error])} a11yLiveRegion="polite" />
          ) : null}
          <Button
            expanded
            text={t(texts.mainButton)}
            rightIcon={{ svg: ArrowRight }}
            onPress={logIn}
            disabled={!code || isRateLimited}
            testID="submitButton"
          />
          <PressableOpacity accessibilityRole="button" onPress={resendCode} testID="resendCodeButton">
            <LoginText typography="body__primary--underline">{t(texts.resendButton)}</LoginText>
          </PressableOpacity>
        </>
      )}
    </LoginPage>
  );
}
