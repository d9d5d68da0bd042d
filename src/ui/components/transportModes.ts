import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useThemeContext } from '@/ui/theme';
import {
  Bicycle,
  Boat,
  Bus,
  Ferry,
  Night,
  Plane,
  Scooter,
  Subway,
  Train,
  Tram,
  Unknown,
  Walk,
} from '@/ui/theme/icons/transportationEntur';
import type { TransportColorName } from '@/ui/theme/tokens/tokens';

/** A means of transport in the journey planner's words. */
export interface TransportModeEntry {
  mode: string;
  subMode?: string;
}

export function getTransportColorName(
  mode: string | undefined,
  subMode?: string,
  isFlexible = false,
): TransportColorName {
  if (isFlexible) return 'flexible';
  switch (mode) {
    case 'bus':
    case 'coach':
      if (subMode === 'localBus') return 'city';
      return subMode === 'airportLinkBus' ? 'airportExpress' : 'region';
    case 'rail':
      return subMode === 'airportLinkRail' ? 'airportExpress' : 'train';
    case 'metro':
      return 'train';
    case 'tram':
      return 'city';
    case 'water':
      return 'boat';
    case 'bicycle':
      return 'bike';
    case 'car':
    case 'scooter':
      return mode;
    default:
      return 'other';
  }
}

export function useTransportColor(mode: string | undefined, subMode?: string, isFlexible?: boolean) {
  const { transport } = useThemeContext().theme.color;
  return transport[getTransportColorName(mode, subMode, isFlexible)];
}

const PASSENGER_BOATS = [
  'highSpeedPassengerService',
  'highSpeedVehicleService',
  'nationalPassengerFerry',
  'localPassengerFerry',
  'sightseeingService',
];

/** The drawing of a mode. Modes with the same drawing have the same name. */
export function getTransportModeSvg(mode: string | undefined, subMode?: string) {
  switch (mode) {
    case 'bus':
    case 'coach':
      return subMode === 'nightBus' ? { svg: Night, name: 'Night Bus' } : { svg: Bus, name: 'Bus' };
    case 'tram':
      return { svg: Tram, name: 'Tram' };
    case 'rail':
      return { svg: Train, name: 'Train' };
    case 'air':
      return { svg: Plane, name: 'Plane' };
    case 'water':
      return PASSENGER_BOATS.includes(subMode ?? '')
        ? { svg: Boat, name: 'Boat' }
        : { svg: Ferry, name: 'Ferry' };
    case 'foot':
      return { svg: Walk, name: 'Walk' };
    case 'metro':
      return { svg: Subway, name: 'Subway' };
    case 'bicycle':
      return { svg: Bicycle, name: 'Bicycle' };
    case 'scooter':
      return { svg: Scooter, name: 'Scooter' };
    default:
      return { svg: Unknown, name: 'Unknown' };
  }
}

export function getTranslatedModeName(mode: string | undefined, subMode?: string): TranslatedText {
  const { legModes, legSubModes } = dictionary.travel;
  switch (mode) {
    case 'bus':
    case 'coach':
      return subMode === 'nightBus' ? legSubModes.nightBus : legModes.bus;
    case 'rail':
    case 'tram':
    case 'water':
    case 'air':
    case 'foot':
    case 'metro':
    case 'bicycle':
      return legModes[mode];
    default:
      return legModes.unknown;
  }
}

/** "Sentrum 2": a stop's name with the letter or number of the platform. */
export const getQuayName = (quay: { name: string; publicCode?: string } | undefined) =>
  quay && [quay.name, quay.publicCode].filter(Boolean).join(' ');
