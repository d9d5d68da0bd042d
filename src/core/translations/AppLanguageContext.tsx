import type { PropsWithChildren } from 'react';
import { useLocaleContext } from './LocaleContext';
import { tolkr } from './commons';

/** What stands inside speaks the app's language. */
export const AppLanguageContextProvider = ({ children }: PropsWithChildren) => (
  <tolkr.LanguageProvider value={useLocaleContext().language}>{children}</tolkr.LanguageProvider>
);
