/*
 * Turns tariff zones into rows for ResultList, in the order they come in and with texts in the
 * traveller's language. The zone that useTariffZoneFromLocation finds around the traveller gets an
 * extra icon at the end of its row. Pressing a row hands back the zone itself.
 */
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { TariffZone } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { Pin } from '@/ui/theme/icons/map';
import { Location } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useTariffZoneFromLocation } from '../selection/useTariffZoneFromLocation';
import { TariffZoneSearchTexts } from '../TariffZoneSearchTexts';
import { ResultList } from './ResultList';

const { heading, item } = TariffZoneSearchTexts.zones;

interface TariffZoneResultsProps {
  tariffZones: TariffZone[];
  onSelect: (tariffZone: TariffZone) => void;
}

/** The zones by name, with a mark where the traveller is. */
export function TariffZoneResults({ tariffZones, onSelect }: TariffZoneResultsProps) {
  const { t, language } = useTranslation();
  // Rows are compared with this by identity, so it has to be one of the very objects in
  // tariffZones; a copy with the same id would get no mark. When it is undefined, no row is
  // marked.
  const zoneAround = useTariffZoneFromLocation(tariffZones);
  return (
    <ResultList
      heading={t(heading)}
      rows={tariffZones.map((tariffZone) => {
        // Also goes into the test id, which therefore depends on the language: a zone named 'A'
        // gives 'tariffZoneAButton'.
        const name = getReferenceDataName(tariffZone, language);
        return {
          id: tariffZone.id,
          icon: <ThemeIcon svg={Pin} />,
          name,
          details: getTextForLanguage(tariffZone.description, language),
          mark: tariffZone === zoneAround ? <ThemeIcon svg={Location} /> : undefined,
          spoken: t(item.a11yLabel(name)),
          onPress: () => onSelect(tariffZone),
          testID: `tariffZone${name}Button`,
        };
      })}
      hint={t(item.a11yHint)}
    />
  );
}
