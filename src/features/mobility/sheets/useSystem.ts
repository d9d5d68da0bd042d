/*
 * Turns the system behind a vehicle or station into what the sheets show and link to. It accepts a
 * missing item, so it can be called before the query has answered. The name can be replaced by the
 * caller, and otherwise is that of the system.
 */
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { getAppStoreUri, getRentalAppUri } from '@/domain/mobility/rentals';
import type { MobilityBikeStation, MobilityTranslatedString, MobilityVehicle } from '@/domain/mobility/types';
import { useThemeContext } from '@/ui/theme';

/** Whose a vehicle or station is, and the way into that operator's app. */
export function useSystem(
  item: MobilityVehicle | MobilityBikeStation | null | undefined,
  name: MobilityTranslatedString | undefined = item?.system.name,
) {
  const { t, language } = useTranslation();
  const { themeName } = useThemeContext();
  const { brandImageUrl, brandImageUrlDark } = item?.system.brandAssets ?? {};
  // The name falls back with || and not ??, so that an empty text also becomes the one for an
  // unknown operator.
  return {
    operatorId: item?.system.operator.id ?? '',
    operatorName: getTextForLanguage(name?.translation, language) || t(MobilityTexts.unknownOperator),
    brandLogoUrl: themeName === 'dark' ? brandImageUrlDark : brandImageUrl,
    appStoreUri: getAppStoreUri(item?.system),
    rentalAppUri: getRentalAppUri(item),
  };
}
