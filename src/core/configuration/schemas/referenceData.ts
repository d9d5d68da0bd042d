import { z } from 'zod';
import { ZoneSelectionMode } from './fareProductTypes';
import { LanguageAndTextType, LanguageAndTextTypeArray } from './languageAndText';

// The app takes these records as they come, unchecked: this is what they are to look like.

export const PreassignedFareProduct = z.object({
  id: z.string(),
  version: z.string(),
  /** The `type` of a `FareProductTypeConfig`. */
  type: z.string(),
  distributionChannel: z.array(z.string()),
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
  zoneSelectionMode: ZoneSelectionMode.optional(),
  description: LanguageAndTextTypeArray.optional(),
  productDescription: LanguageAndTextTypeArray.optional(),
  productAliasId: z.string().optional(),
  productAlias: LanguageAndTextTypeArray.optional(),
  warningMessage: LanguageAndTextTypeArray.optional(),
});
export type PreassignedFareProduct = z.infer<typeof PreassignedFareProduct>;

/** Rings of points, each with its longitude first. */
const Polygon = z.object({
  type: z.literal('Polygon'),
  coordinates: z.array(z.array(z.tuple([z.number(), z.number()]))),
});

/** A zone that tickets are valid in. */
export const TariffZone = z.object({
  id: z.string(),
  name: LanguageAndTextType,
  version: z.string(),
  geometry: Polygon,
  description: LanguageAndTextTypeArray.optional(),
  isDefault: z.boolean().optional(),
});
export type TariffZone = z.infer<typeof TariffZone>;

/** A zone that is served by transport on demand. */
export const CityZone = z.object({
  id: z.string(),
  name: z.string(),
  enabled: z.boolean(),
  moreInfoUrl: LanguageAndTextTypeArray.optional(),
  orderUrl: LanguageAndTextTypeArray.optional(),
  phoneNumber: z.string().optional(),
  geometry: Polygon,
});
export type CityZone = z.infer<typeof CityZone>;

/** A category of travellers, such as children. */
export const UserProfile = z.object({
  id: z.string(),
  userTypeString: z.string(),
  userType: z.number(),
  version: z.string(),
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
