import type { z } from 'zod';
import type { FavoriteSearchLocation, SearchLocation } from '@/core/location/types';
import type { DestinationDisplaySchema } from '@/domain/transit/callSchemas';

export interface FavoriteLocation {
  id: string;
  name?: string;
  emoji?: string;
  location: SearchLocation | FavoriteSearchLocation;
}

export type DestinationDisplay = z.infer<typeof DestinationDisplaySchema>;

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
