import type { AxiosRequestConfig } from 'axios';
import { getIfAny } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { FOCUS_ORIGIN, type GeocoderFeature } from './location';
import type { Coordinates } from './types';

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
  return getIfAny<GeocoderFeature[]>(stringifyUrl('bff/v1/geocoder/features', parameters), options);
}

/** Finds the places at a point, the nearest first. */
export function reverse(
  { latitude: lat, longitude: lon }: Coordinates,
  layers?: readonly string[],
  options?: AxiosRequestConfig,
) {
  const parameters = toQueryString({ lat, lon, layers });
  return getIfAny<GeocoderFeature[]>(stringifyUrl('bff/v1/geocoder/reverse', parameters), options);
}
