import { useTranslation } from '@/core/translations/commons';
import { GeofencingZoneExplanations, GeofencingZoneExtraExplanations } from '@/domain/mobility/MobilityTexts';

export type GeofencingZoneCode = keyof typeof GeofencingZoneExplanations;

/** What the map says of a zone; none stands for a place outside every zone. */
export function useGeofencingZoneTextContent() {
  const { t } = useTranslation();
  return {
    getGeofencingZoneTextContent(zone?: { code: GeofencingZoneCode; isStationParking?: boolean }) {
      const { title, description } = GeofencingZoneExplanations[zone?.code ?? 'unspecified'];
      const hint = zone?.isStationParking ? `. ${t(GeofencingZoneExtraExplanations.isStationParking)}` : '';
      return { title: t(title), description: t(description) + hint };
    },
  };
}
