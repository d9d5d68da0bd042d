import { z } from 'zod';
import { orElse, textOf } from '@/core/api/readAnswer';
import type { ZoneSelectionMode } from './fareProductTypes';
import { LanguageAndTextType, LanguageAndTextTypeArray } from './languageAndText';

export const PreassignedFareProduct = z.object({
  id: z.string().nonempty(),
  version: z.string().optional(),
  /** The `type` of a `FareProductTypeConfig`. */
  type: z.string(),
  /** Where it is sold. When that is nowhere, travellers may still have such a ticket. */
  distributionChannel: z.array(z.string()).default([]),
  name: LanguageAndTextType,
  limitations: z.object({
    userProfileRefs: z.array(z.string()),
    tariffZoneRefs: z.array(z.string()).optional(),
    appVersionMin: z.string().optional(),
    appVersionMax: z.string().optional(),
  }),
  durationDays: z.number().optional(),
  isApplicableOnSingleZoneOnly: z.boolean().optional(),
  isDefault: z.boolean().optional(),
  alternativeNames: LanguageAndTextTypeArray.optional(),
  zoneSelectionMode: textOf<ZoneSelectionMode>().optional(),
  description: LanguageAndTextTypeArray.optional(),
  productDescription: LanguageAndTextTypeArray.optional(),
  productAliasId: z.string().optional(),
  productAlias: LanguageAndTextTypeArray.optional(),
  warningMessage: LanguageAndTextTypeArray.optional(),
});
export type PreassignedFareProduct = z.infer<typeof PreassignedFareProduct>;

/** Rings of points, each with its longitude first. */
interface Polygon {
  type: 'Polygon';
  coordinates: [number, number][][];
}

const isPoint = (point: unknown) =>
  Array.isArray(point) && typeof point[0] === 'number' && typeof point[1] === 'number';

/** Checked by hand: zod would take long for the thousands of points around a county. */
const isPolygon = (value: unknown) => {
  const { type, coordinates } = Object(value);
  return (
    type === 'Polygon' &&
    Array.isArray(coordinates) &&
    coordinates.every((ring) => Array.isArray(ring) && ring.every(isPoint))
  );
};

/** A broken outline becomes an empty one, since tickets still have to show the name of the zone. */
const Outline = orElse(z.custom<Polygon>(isPolygon, 'No polygon'), { type: 'Polygon', coordinates: [] });

/** A zone that tickets are valid in. */
export const TariffZone = z.object({
  id: z.string().nonempty(),
  name: LanguageAndTextType,
  version: z.string().optional(),
  geometry: Outline,
  description: LanguageAndTextTypeArray.optional(),
  isDefault: z.boolean().optional(),
});
export type TariffZone = z.infer<typeof TariffZone>;

/** A zone that is served by transport on demand. */
export const CityZone = z.object({
  id: z.string().nonempty(),
  name: z.string(),
  enabled: z.boolean(),
  moreInfoUrl: LanguageAndTextTypeArray.optional(),
  orderUrl: LanguageAndTextTypeArray.optional(),
  phoneNumber: z.string().optional(),
  geometry: Outline,
});
export type CityZone = z.infer<typeof CityZone>;

/** A category of travellers, such as children. */
export const UserProfile = z.object({
  id: z.string().nonempty(),
  userTypeString: z.string(),
  userType: z.number().optional(),
  version: z.string().optional(),
  name: LanguageAndTextType,
  alternativeNames: LanguageAndTextTypeArray.optional(),
  description: LanguageAndTextType.optional(),
  alternativeDescriptions: LanguageAndTextTypeArray.optional(),
  hideFromDefaultTravellerSelection: z.boolean().optional(),
  minAge: z.number().optional(),
  maxAge: z.number().optional(),
  emoji: z.string().optional(),
});
export type UserProfile = z.infer<typeof UserProfile>;

export const ReferenceData = z.object({
  preassignedFareProducts_v2: z.array(PreassignedFareProduct),
  tariffZones: z.array(TariffZone),
  userProfiles: z.array(UserProfile),
  cityZones: z.array(CityZone).optional(),
  /** For older apps. */
  preassignedFareProducts: z.unknown().optional(),
});
export type ReferenceData = z.infer<typeof ReferenceData>;
