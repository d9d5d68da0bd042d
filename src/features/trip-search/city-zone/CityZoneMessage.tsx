/*
 * Looks up the city zone of both ends of a journey and draws the message box only when they share
 * one that has something to offer. The buttons come from the zone at the start, which by then is
 * also the zone at the end.
 */
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { Section } from '@/ui/components/sections/Section';
import { Flexible as FlexibleTransport } from '@/ui/theme/icons/transportation';
import { CityZoneBox } from './CityZoneBox';
import { CityZoneMessageTexts } from './CityZoneMessageTexts';
import { useActionButtons } from './useActionButtons';
import { useFindCityZoneInLocation } from './useFindCityZoneInLocation';

interface CityZoneMessageProps {
  from: Location;
  to: Location;
  onDismiss: () => void;
}

/** Offers transport on demand for a journey that stays within one city. */
export function CityZoneMessage({ from, to, onDismiss }: CityZoneMessageProps) {
  const { t } = useTranslation();
  // Disabled zones go before the lookup, so a place can't match one of them.
  const zones = useFirestoreConfigurationContext().cityZones.filter(({ enabled }) => enabled);
  const fromZone = useFindCityZoneInLocation(from, zones);
  const toZone = useFindCityZoneInLocation(to, zones);
  const actionButtons = useActionButtons(fromZone);
  // Stands after the hooks, which must run on every render. A journey from zone a to zone b, or
  // out of the zones, shows nothing.
  if (!fromZone || fromZone.id !== toZone?.id || actionButtons.length === 0) return null;
  return (
    <Section>
      <CityZoneBox
        icon={FlexibleTransport}
        message={t(CityZoneMessageTexts.message(fromZone.name))}
        actionButtons={actionButtons}
        onDismiss={onDismiss}
      />
    </Section>
  );
}
