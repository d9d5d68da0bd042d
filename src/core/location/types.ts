/** Decimal degrees. */
export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Where the traveller is. */
export interface GeoLocation {
  resultType: 'geolocation';
  id: string;
  name: string;
  coordinates: Coordinates;
}

/** A place as the geocoder describes it. It may carry more fields, which are kept. */
interface GeocodedPlace {
  id: string;
  name: string;
  label: string;
  /** "venue" for stops and other named places, "address", or another kind. */
  layer?: string;
  category?: string[];
  locality?: string;
  postalcode?: string;
  tariff_zones?: string[];
  coordinates: Coordinates;
}

export interface SearchLocation extends GeocodedPlace {
  resultType: 'search';
}

/** A favourite place that the traveller chose; `favoriteId` finds the favourite as it is now. */
export interface FavoriteSearchLocation extends GeocodedPlace {
  resultType: 'favorite';
  favoriteId: string;
}

/** A place that can be chosen, travelled to and remembered. */
export type Location = GeoLocation | SearchLocation | FavoriteSearchLocation;
