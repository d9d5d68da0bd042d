import { z } from 'zod';
import { codeText, ifKnown, orElse, textOf } from '@/core/api/readAnswer';
import type { ZoneSelectionMode } from './fareProductTypes';
import { LanguageAndTextType, LanguageAndTextTypeArray } from './languageAndText';

export const PreassignedFareProduct = z.object({
  id: z.string().nonempty(),
  version: ifKnown(codeText),
  /** The `type` of a `FareProductTypeConfig`. */
  type: z.string(),
  /** Where it is sold. When that is nowhere, travellers may still have such a ticket. */
  distributionChannel: z.array(z.string()).default([]),
  name: LanguageAndTextType,
  limitations: z.object({
    userProfileRefs: z.array(z.string()),
    tariffZoneRefs: z.array(z.string()).optional(),
    // No numbers: 1.70 would arrive as 1.7, which is an earlier version.
    appVersionMin: z.string().optional(),
    appVersionMax: z.string().optional(),
  }),
  durationDays: ifKnown(z.number()),
  isApplicableOnSingleZoneOnly: z.boolean().optional(),
  isDefault: ifKnown(z.boolean()),
  alternativeNames: ifKnown(LanguageAndTextTypeArray),
  zoneSelectionMode: textOf<ZoneSelectionMode>().optional(),
  description: ifKnown(LanguageAndTextTypeArray),
  productDescription: ifKnown(LanguageAndTextTypeArray),
  productAliasId: z.string().optional(),
  productAlias: ifKnown(LanguageAndTextTypeArray),
  warningMessage: ifKnown(LanguageAndTextTypeArray),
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
  version: ifKnown(codeText),
  geometry: Outline,
  description: ifKnown(LanguageAndTextTypeArray),
  isDefault: ifKnown(z.boolean()),
});
export type TariffZone = z.infer<typeof TariffZone>;

/** A zone that is served by transport on demand. */
export const CityZone = z.object({
  id: z.string().nonempty(),
  name: z.string(),
  enabled: z.boolean(),
  moreInfoUrl: ifKnown(LanguageAndTextTypeArray),
  orderUrl: ifKnown(LanguageAndTextTypeArray),
  phoneNumber: codeText.optional(),
  geometry: Outline,
});
export type CityZone = z.infer<typeof CityZone>;

/** A category of travellers, such as children. */
export const UserProfile = z.object({
  id: z.string().nonempty(),
  userTypeString: z.string(),
  userType: ifKnown(z.number()),
  version: ifKnown(codeText),
  name: LanguageAndTextType,
  alternativeNames: ifKnown(LanguageAndTextTypeArray),
  description: ifKnown(LanguageAndTextType),
  alternativeDescriptions: ifKnown(LanguageAndTextTypeArray),
  hideFromDefaultTravellerSelection: ifKnown(z.boolean()),
  minAge: ifKnown(z.number()),
  maxAge: ifKnown(z.number()),
  emoji: ifKnown(z.string()),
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
