import { useEffect } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { loadCodeEncoder } from '@/platform/codes/useCodeEncoder';

/** For screens that lead to a ticket: its code then shows without a wait, and without a network. */
export function usePreparedDetails(isWanted: boolean, delayMs: number) {
  const { language } = useTranslation();
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      void loadCodeEncoder();
      // A browser takes a tenth of a second for the first number, and a price stands beside the code.
      formatNumberToString(0, language);
    }, delayMs);
    return () => clearTimeout(timer);
  }, [isWanted, delayMs, language]);
}
