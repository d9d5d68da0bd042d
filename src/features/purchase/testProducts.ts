import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  UserProfile,
} from '@/core/configuration/types';

// What a small operator sells, for tests.

const name = (value: string) => ({ lang: 'nob', value });

export const createProductType = (
  type: string,
  configuration: Partial<FareProductTypeConfig['configuration']> = {},
): FareProductTypeConfig => ({
  type,
  name: [name(`${type} ticket`)],
  description: [],
  transportModes: [{ mode: 'bus' }],
  isCollectionOfAccesses: false,
  configuration: {
    zoneSelectionMode: 'multiple',
    travellerSelectionMode: 'multiple',
    timeSelectionMode: 'datetime',
    productSelectionMode: 'none',
    requiresLogin: false,
    requiresTokenOnMobile: false,
    onBehalfOfEnabled: false,
    ...configuration,
  },
});

export const createProduct = (
  id: string,
  {
    limitations,
    ...details
  }: Partial<Omit<PreassignedFareProduct, 'limitations'>> & {
    limitations?: Partial<PreassignedFareProduct['limitations']>;
  } = {},
): PreassignedFareProduct => ({
  id,
  version: '1',
  type: 'single',
  distributionChannel: ['app'],
  name: name(id),
  limitations: { userProfileRefs: [], ...limitations },
  ...details,
});

const SIDE = 10;

/** Squares side by side, from west to east. */
const createZone = (id: string, place: number, isDefault = false): TariffZone => {
  const [west, east] = [place * SIDE, (place + 1) * SIDE];
  return {
    id,
    name: name(id),
    version: '1',
    isDefault,
    geometry: {
      type: 'Polygon',
      coordinates: [
        [
          [west, 0],
          [east, 0],
          [east, SIDE],
          [west, SIDE],
          [west, 0],
        ],
      ],
    },
  };
};

export const zoneA = createZone('A', 0);
export const zoneB = createZone('B', 1, true);
export const zoneC = createZone('C', 2);

const createTraveller = (id: string, userType: number): UserProfile => ({
  id,
  userTypeString: id.toUpperCase(),
  userType,
  version: '1',
  name: name(id),
});

export const adult = createTraveller('adult', 1);
export const child = createTraveller('child', 2);
export const senior = createTraveller('senior', 3);
