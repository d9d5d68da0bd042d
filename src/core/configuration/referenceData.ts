import type { Language } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { isDefined } from '@/core/utils/isDefined';
import { appVersion } from '@/platform/appVersion';
import { compareVersion } from './compareVersion';
import type { LanguageAndTextType, PreassignedFareProduct } from './types';

export const findReferenceDataById = <Item extends { id: string }>(list: readonly Item[], id: string) =>
  list.find((item) => item.id === id);

export const getReferenceDataName = (
  { name, alternativeNames }: { name: LanguageAndTextType; alternativeNames?: LanguageAndTextType[] },
  language: Language,
) => getTextForLanguage([name, ...(alternativeNames ?? [])].filter(isDefined), language) || 'Unknown';

/** @unused */
export const isOfFareProductRef = (record: object): record is { fareProductRef: string } =>
  'fareProductRef' in record;

/** Customers with `debug` also buy what is not for everybody yet. */
export function isProductSellableInApp(
  { limitations, distributionChannel }: Partial<PreassignedFareProduct>,
  customerProfile?: { debug?: boolean },
) {
  if (!limitations || !distributionChannel) return false;
  if (compareVersion(limitations.appVersionMin, appVersion) > 0) return false;
  if (compareVersion(limitations.appVersionMax, appVersion) < 0) return false;
  return (
    distributionChannel.includes('app') ||
    (!!customerProfile?.debug && distributionChannel.includes('debug-app'))
  );
}
