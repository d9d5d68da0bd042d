import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById, getReferenceDataName } from '@/core/configuration/referenceData';
import type { TariffZone } from '@/core/configuration/types';
import { type Language, type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TariffZonesTexts } from '@/core/translations/TariffZonesTexts';
import type { FareContract } from './types';
import { useFareProduct } from './useFareProduct';

/** "Reise i 1 sone (A)" */
export function tariffZonesSummary(
  from: TariffZone,
  to: TariffZone,
  language: Language,
  t: (text: TranslatedText) => string,
) {
  const { singleZone, multipleZone } = TariffZonesTexts.zoneSummary.text;
  const fromName = getReferenceDataName(from, language);
  return t(
    from.id === to.id ? singleZone(fromName) : multipleZone(fromName, getReferenceDataName(to, language)),
  );
}

/** Nothing for tickets that are not sold by zone. */
export function useTariffZoneSummary(fareContract: FareContract) {
  const { t, language } = useTranslation();
  const { tariffZones } = useFirestoreConfigurationContext();
  const { config } = useFareProduct(fareContract);
  const { tariffZoneRefs = [] } = fareContract.travelRights[0]!;
  const [from, to] = [tariffZoneRefs[0], tariffZoneRefs.at(-1)].map((zoneId = '') =>
    findReferenceDataById(tariffZones, zoneId),
  );
  if (!from || !to || config?.configuration.zoneSelectionMode === 'none') return;
  return tariffZonesSummary(from, to, language, t);
}
