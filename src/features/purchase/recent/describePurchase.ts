import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { Language, TranslatedText } from '@/core/translations/commons';
import { TravelRightDirection } from '@/domain/ticketing/types';
import type { Harbor } from '@/domain/transit/harbors/types';
import { getTransportModeText } from '@/ui/components/getTransportModeText';
import { RecentFareContractsTexts } from './RecentFareContractsTexts';
import type { RecentFareContractEntry } from './recentPurchases';

interface Words {
  t: (text: TranslatedText) => string;
  language: Language;
}

const { a11yPreLabels, repeatPurchase } = RecentFareContractsTexts;

/** "2 Adult" for each kind of traveller. */
export const getTravellerTexts = (
  { userProfilesWithCount }: RecentFareContractEntry,
  { language }: Pick<Words, 'language'>,
) => userProfilesWithCount.map((profile) => `${profile.count} ${getReferenceDataName(profile, language)}`);

/** All that the tile of a purchase shows, for the screen reader. */
export function describePurchase(entry: RecentFareContractEntry, harbors: Harbor[], { t, language }: Words) {
  const { transportModes, configuration } = entry.fareProductTypeConfig;
  return [
    t(repeatPurchase.label),
    getReferenceDataName(entry.preassignedFareProduct, language),
    t(a11yPreLabels.transportModes) + getTransportModeText(transportModes, t),
    t(a11yPreLabels.travellers) + getTravellerTexts(entry, { language }).join(', '),
    configuration.zoneSelectionMode === 'none' ? '' : describePlaces(entry, harbors, { t, language }),
  ]
    .filter(Boolean)
    .join(' ');
}

function describePlaces(
  { fromTariffZone, toTariffZone, pointToPointValidity, direction }: RecentFareContractEntry,
  harbors: Harbor[],
  { t, language }: Words,
) {
  if (fromTariffZone) {
    const [from, to] = [fromTariffZone, toTariffZone ?? fromTariffZone].map((zone) =>
      getReferenceDataName(zone, language),
    );
    const { oneZone, multipleZones } = a11yPreLabels.zones;
    return from === to ? `${t(oneZone)} ${from}` : `${t(multipleZones)} ${from}, ${to}`;
  }
  if (!pointToPointValidity || !direction) return '';
  const { fromPlace, toPlace } = pointToPointValidity;
  const getName = (harborId: string) => harbors.find(({ id }) => id === harborId)?.name ?? '';
  const { returnTrip, oneWayTrip } = a11yPreLabels.harbors;
  const describeTrip = direction === TravelRightDirection.Both ? returnTrip : oneWayTrip;
  return t(describeTrip(getName(fromPlace), getName(toPlace)));
}
