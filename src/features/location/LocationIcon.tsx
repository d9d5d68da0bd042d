import type { Location } from '@/core/location/types';
import { Pin } from '@/ui/theme/icons/map';
import { Location as Position } from '@/ui/theme/icons/places';
import { Bus, Ferry, Plane, Train, Tram } from '@/ui/theme/icons/transportation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getVenueIconTypes } from './venueIconTypes';

// The spoken names are Norwegian whatever the app's language.
const venueIcons = {
  bus: { svg: Bus, label: 'Bussholdeplass' },
  tram: { svg: Tram, label: 'Trikkeholdeplass' },
  rail: { svg: Train, label: 'Togstasjon' },
  airport: { svg: Plane, label: 'Flyplass' },
  boat: { svg: Ferry, label: 'Fergeleie' },
  unknown: { svg: Pin, label: 'Lokasjon' },
};

interface LocationIconProps {
  location: Location;
  /** All kinds of venue that the place is, not just the first. */
  multiple?: boolean;
}

export function LocationIcon({ location, multiple = false }: LocationIconProps) {
  if (location.resultType === 'geolocation') return <ThemeIcon svg={Position} />;

  const types = location.layer === 'venue' ? getVenueIconTypes(location.category ?? []) : [];
  if (types.length === 0) return <ThemeIcon svg={Pin} />;
  return types.slice(0, multiple ? undefined : 1).map((type) => {
    const { svg, label } = venueIcons[type];
    return <ThemeIcon key={type} svg={svg} accessibilityLabel={label} />;
  });
}
