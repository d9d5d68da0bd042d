import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { type PhoneSignInError, useAuthContext } from '@/core/auth/AuthContext';
import { endCodeCheck } from '@/core/auth/smsSignIn';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { LoginTexts } from '@/core/translations/LoginTexts';
import { PhoneInputTexts } from '@/core/translations/PhoneInputTexts';
import { toE164PhoneNumber } from '@/core/utils/phoneNumbers';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { getLeaveButton } from './getLeaveButton';
import { LoginHeading } from './LoginHeading';
import { LoginPage } from './LoginPage';
import { LoginSpinner } from './LoginSpinner';
import { LoginText } from './LoginText';
import { useLateTicketWarning } from './useLateTicketWarning';
import { isTooManyAttempts, useRateLimitWhen } from './useRateLimitWhen';

type Props = StackScreenProps<RootRouteParams, 'Root_LoginPhoneInputScreen'>;

const errorTexts = { ...LoginTexts.confirmCode.errors, ...PhoneInputTexts.errors };

export function Root_LoginPhoneInputScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { signInWithPhoneNumber } = useAuthContext();
  const [prefix, setPrefix] = useState('47');
  const [typedNumber, setTypedNumber] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<PhoneSignInError>();
  const { isRateLimited, rateLimitIfNeeded } = useRateLimitWhen(isTooManyAttempts);
  useLateTicketWarning();
  // The message may come before the next screen, or after the traveller has left.
  useEffect(() => endCodeCheck, []);
  const phoneNumber = toE164PhoneNumber(prefix, typedNumber);

  const sendCode = async () => {
    if (isBusy || isRateLimited) return;
    if (!phoneNumber) return setError('invalid_phone');
    setIsBusy(true);
    const sendError = await signInWithPhoneNumber(phoneNumber);
    setIsBusy(false);
    setError(sendError);
    if (sendError) rateLimitIfNeeded(sendError);
    // The traveller may have gone back meanwhile.
    else if (navigation.isFocused()) openRoute('Root_LoginConfirmCodeScreen', { phoneNumber });
  };

  return (
    <LoginPage
      header={{
        title: t(LoginTexts.phoneInput.title),
        leftButton: getLeaveButton(route.params?.transitionOverride),
        globalMessageContext: GlobalMessageContextEnum.appLoginPhone,
      }}
    >
      <LoginHeading text={t(LoginTexts.phoneInput.title)} />
      <LoginText>{t(LoginTexts.phoneInput.description)}</LoginText>
      <Section>
        <PhoneInputSectionItem
          label={t(PhoneInputTexts.input.title)}
          placeholder={t(PhoneInputTexts.input.placeholder.login)}
          prefix={prefix}
          onChangePrefix={setPrefix}
          value={typedNumber}
          onChangeText={(text) => {
            setTypedNumber(text);
            setError(undefined);
          }}
          onSubmitEditing={sendCode}
          showClear={typedNumber !== ''}
          autoComplete="tel"
          autoFocus
        />
      </Section>
      {isBusy ? (
        <LoginSpinner />
      ) : (
        <>
          {error ? (
            <MessageInfoBox type="error" message={t(errorTexts[error])} a11yLiveRegion="polite" />
          ) : null}
          <Button
            expanded
            text={t(LoginTexts.phoneInput.mainButton)}
            rightIcon={{ svg: ArrowRight }}
            onPress={sendCode}
            disabled={!phoneNumber || isRateLimited}
            testID="sendCodeButton"
          />
        </>
      )}
    </LoginPage>
  );
}
