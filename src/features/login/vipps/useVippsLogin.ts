import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import { followLinks } from '@/platform/linkBus';
import { VIPPS_CALLBACK_URL } from './vippsApi';
import {
  authorizeUser,
  forgetAuthorization,
  getOrCreateVippsUserCustomToken,
  isOwnState,
} from './vippsAuthorization';

export type VippsLoginError = 'outdated_app_version' | 'access_denied' | 'unknown_error';

/** Logs in with Vipps, for as long as the screen is open. A new user takes the app away from the screen. */
export function useVippsLogin() {
  const { signInWithCustomToken } = useAuthContext();
  const { completeOnboardingSection } = useOnboardingContext();
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<VippsLoginError>();
  const isAnswerTaken = useRef(false);
  const visit = useRef<AbortController>(undefined);

  const fail = (vippsError: VippsLoginError) => {
    setError(vippsError);
    setIsBusy(false);
  };

  const logIn = async (authorizationCode: string) => {
    const signal = visit.current?.signal;
    const customToken = await getOrCreateVippsUserCustomToken(authorizationCode, signal);
    void completeOnboardingSection('userCreation');
    const signInError = await signInWithCustomToken(customToken, { signal });
    if (signInError) fail('unknown_error');
    await forgetAuthorization();
  };

  const takeAnswer = async (link: string) => {
    const answer = new URLSearchParams(link.split('?')[1]);
    const code = answer.get('code');
    if (!code) {
      if (answer.has('error')) fail(toVippsLoginError(answer.get('error')));
      else setIsBusy(false);
    } else if (await isOwnState(answer.get('state'))) await logIn(code);
    else fail('unknown_error');
  };

  const onLink = useEffectEvent(async (link: string) => {
    // A phone may deliver a link twice.
    if (!link.includes(VIPPS_CALLBACK_URL) || isAnswerTaken.current) return;
    isAnswerTaken.current = true;
    closeInAppBrowser();
    setIsBusy(true);
    await takeAnswer(link).catch(() => fail('unknown_error'));
    isAnswerTaken.current = false;
  });

  useEffect(() => {
    const thisVisit = new AbortController();
    visit.current = thisVisit;
    const endLinks = followLinks((link) => void onLink(link));
    return () => {
      endLinks();
      // Whoever has left must not find themselves logged in later.
      thisVisit.abort();
    };
  }, []);

  // The effect runs again for each new function.
  useFocusEffect(useCallback(() => setIsBusy(false), []));

  const openVipps = async () => {
    setIsBusy(true);
    await authorizeUser(setIsBusy, visit.current?.signal).catch(() => fail('unknown_error'));
  };

  return { isBusy, error, openVipps };
}

const toVippsLoginError = (error: string | null): VippsLoginError =>
  error === 'outdated_app_version' || error === 'access_denied' ? error : 'unknown_error';
