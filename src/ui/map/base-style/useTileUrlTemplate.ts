import { useAuthContext } from '@/core/auth/AuthContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';

/** Where the operator's tile server has tiles with these layers. */
export function useTileUrlTemplate(layers: string[]) {
  const { userId } = useAuthContext();
  const { configurableLinks } = useFirestoreConfigurationContext();
  const { language } = useTranslation();
  const base = getTextForLanguage(configurableLinks?.tileServerBaseUrl, language);
  if (!base || layers.length === 0) return undefined;
  return `${base}${layers.join(',')}/{z}/{x}/{y}${userId ? `?userId=${userId}` : ''}`;
}
