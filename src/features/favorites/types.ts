import type { FavoriteSearchLocation, SearchLocation } from '@/features/location/types';

export interface FavoriteLocation {
  id: string;
  name?: string;
  emoji?: string;
  location: SearchLocation | FavoriteSearchLocation;
}

/** What stands on the front of the vehicle. */
export interface DestinationDisplay {
  frontText?: string;
  via?: string[];
}

/** A favourite line at one quay. */
export interface FavoriteDeparture {
  id: string;
  lineId: string;
  lineLineNumber: string;
  lineTransportationMode: string;
  lineTransportationSubMode?: string;
  quayId: string;
  quayName: string;
  quayPublicCode?: string;
  /** The one variation of the line that is meant; without it all of them are. */
  destinationDisplay?: DestinationDisplay;
  visibleOnDashboard?: boolean;
}
