import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';

/** "87 m" or "2 km" */
export function useHumanizeDistance(metres?: number) {
  const { t } = useTranslation();
  if (!metres) return undefined;
  return metres >= 1000
    ? `${Math.round(metres / 1000)} ${t(dictionary.distance.km)}`
    : `${Math.round(metres)} ${t(dictionary.distance.m)}`;
}
