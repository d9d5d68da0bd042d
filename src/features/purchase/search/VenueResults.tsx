/*
 * Turns places paired with their tariff zones into rows for ResultList, with the place as the name
 * and its zone on the line below. The spoken label holds both, so places that share a name can be
 * told apart by ear if their zones differ.
 */
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { LocationIcon } from '@/features/location/LocationIcon';
import { TariffZoneSearchTexts } from '../TariffZoneSearchTexts';
import type { Venue } from './findVenues';
import { ResultList } from './ResultList';

const { heading, item } = TariffZoneSearchTexts.results;

interface VenueResultsProps {
  /**
   * Rows are keyed by the id of the place, not of the zone, so many places may share a zone but
   * each place should occur once.
   */
  locationsAndTariffZones: Venue[];
  onSelect: (venue: Venue) => void;
}

export function VenueResults({ locationsAndTariffZones, onSelect }: VenueResultsProps) {
  const { t, language } = useTranslation();
  return (
    <ResultList
      heading={t(heading)}
      rows={locationsAndTariffZones.map((venue, index) => {
        const { location, tariffZone } = venue;
        const zoneName = getReferenceDataName(tariffZone, language);
        return {
          id: location.id,
          icon: <LocationIcon location={location} multiple />,
          name: location.name,
          details: t(item.zoneLabel(zoneName)),
          spoken: t(item.a11yLabel(location.name, zoneName)),
          // Hands back the pair, as the caller needs the zone for the selection and the place's
          // name to go with it.
          onPress: () => onSelect(venue),
          testID: `venueResult${index}`,
        };
      })}
      hint={t(item.a11yHint)}
    />
  );
}
