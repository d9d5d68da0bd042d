interface Coordinates {
  latitude: number;
  longitude: number;
}

const SOUTH_WEST: Coordinates = { latitude: 62.32, longitude: 5.9 };
const NORTH_EAST: Coordinates = { latitude: 62.62, longitude: 6.8 };
const STORHAMN: Coordinates = { latitude: 62.40271, longitude: 6.21967 };

/** The sandbox has but one region: whoever is elsewhere stands in the middle of its largest town. */
export function standInRegion({ latitude, longitude }: Coordinates): Coordinates {
  const isInside =
    latitude > SOUTH_WEST.latitude &&
    latitude < NORTH_EAST.latitude &&
    longitude > SOUTH_WEST.longitude &&
    longitude < NORTH_EAST.longitude;
  return isInside ? { latitude, longitude } : STORHAMN;
}
