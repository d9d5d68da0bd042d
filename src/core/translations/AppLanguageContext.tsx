import type { PropsWithChildren } from 'react';
import { tolkr } from './commons';
import { useLocaleContext } from './LocaleContext';

/** What stands inside speaks the app's language. */
export const AppLanguageContextProvider = ({ children }: PropsWithChildren) => (
  <tolkr.LanguageProvider value={useLocaleContext().language}>{children}</tolkr.LanguageProvider>
);
