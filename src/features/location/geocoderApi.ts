import type { AxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { listUnlessNoneFits, readAnswer } from '@/core/api/readAnswer';
import { get } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type { Coordinates } from '@/core/location/types';
import { FOCUS_ORIGIN } from './location';

/** What the geocoder tells of a place. All of it is kept with the place. */
export const GeocoderFeatureSchema = z.object({
  geometry: z.object({ coordinates: z.array(z.number()).min(2) }),
  properties: z.looseObject({
    id: z.string(),
    name: z.string(),
    label: z.string().default(''),
    /** "venue" for stops and other named places, "address", or another kind. */
    layer: z.string().optional(),
    category: z.array(z.string()).optional(),
    locality: z.string().optional(),
    postalcode: z.string().optional(),
    tariff_zones: z.array(z.string()).optional(),
  }),
});

/** Finds places by what the traveller has typed, those near the focus first. */
export function autocomplete(
  query: string,
  focus: Coordinates | null | undefined,
  onlyLocalTariffZoneAuthority = false,
  onlyVenues = false,
  options?: AxiosRequestConfig,
) {
  const { latitude: lat, longitude: lon } = focus ?? FOCUS_ORIGIN;
  const parameters = toQueryString({
    query,
    lat,
    lon,
    limit: 10,
    tariff_zone_authorities: onlyLocalTariffZoneAuthority ? 'ORV' : undefined,
    layers: onlyVenues ? 'venue' : undefined,
    multiModal: 'parent',
  });
  return getFeatures('features', parameters, options);
}

/** Finds the places at a point, the nearest first. */
export function reverse(
  { latitude: lat, longitude: lon }: Coordinates,
  layers?: readonly string[],
  options?: AxiosRequestConfig,
) {
  const parameters = toQueryString({ lat, lon, layers });
  return getFeatures('reverse', parameters, options);
}

/** An answer without content is a search without hits. */
async function getFeatures(kind: string, parameters: string, options?: AxiosRequestConfig) {
  const answer = await get(stringifyUrl(`bff/v1/geocoder/${kind}`, parameters), options);
  return readAnswer(listUnlessNoneFits(GeocoderFeatureSchema), answer ?? []);
}
