import { useEffect } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useLocaleContext } from '@/core/translations/LocaleContext';
import { setLanguageCode } from '@/platform/firebase/auth';

/** The messages that Firebase sends come in the language of the app. */
export function useUpdateAuthLanguageOnChange() {
  const { language } = useLocaleContext();

  useEffect(() => {
    if (language) setLanguageCode(language).catch(notifyBugsnag);
  }, [language]);
}
