import { z } from 'zod';
import { LanguageAndTextTypeArray } from './languageAndText';
import { TransportModeType, TransportSubmodeType } from './transportModes';

export const ZoneSelectionMode = z.enum([
  'none',
  'single',
  'single-stop',
  'single-zone',
  'multiple',
  'multiple-stop',
  'multiple-zone',
  'multiple-stop-harbor',
]);
export type ZoneSelectionMode = z.infer<typeof ZoneSelectionMode>;

export const TravellerSelectionMode = z.enum(['multiple', 'single', 'none']);
export type TravellerSelectionMode = z.infer<typeof TravellerSelectionMode>;

export const TimeSelectionMode = z.enum(['datetime', 'next-morning', 'next-morning-minimum', 'none']);
export type TimeSelectionMode = z.infer<typeof TimeSelectionMode>;

export const ProductSelectionMode = z.enum(['duration', 'product', 'productAlias', 'none']);
export type ProductSelectionMode = z.infer<typeof ProductSelectionMode>;

export const OfferEndpoint = z.enum(['zones', 'stop-places', 'authority']);
export type OfferEndpoint = z.infer<typeof OfferEndpoint>;

export const Direction = z.enum(['one-way', 'two-way']);
export type Direction = z.infer<typeof Direction>;

export const ProductTypeTransportModes = z.object({
  mode: TransportModeType,
  subMode: TransportSubmodeType.optional(),
});
export type ProductTypeTransportModes = z.infer<typeof ProductTypeTransportModes>;

/** How a kind of ticket is bought. */
export const FareProductTypeConfigSettings = z.object({
  zoneSelectionMode: ZoneSelectionMode,
  travellerSelectionMode: TravellerSelectionMode,
  timeSelectionMode: TimeSelectionMode,
  productSelectionMode: ProductSelectionMode,
  productSelectionTitle: LanguageAndTextTypeArray.optional(),
  requiresLogin: z.boolean(),
  requiresTokenOnMobile: z.boolean().default(false),
  offerEndpoint: OfferEndpoint.optional(),
  onBehalfOfEnabled: z.boolean(),
});
export type FareProductTypeConfigSettings = z.infer<typeof FareProductTypeConfigSettings>;

/** A kind of ticket that is for sale. */
export const FareProductTypeConfig = z.object({
  /** What fare products of this kind have as their `type`. */
  type: z.string(),
  illustration: z.string().optional(),
  name: LanguageAndTextTypeArray,
  transportModes: z.array(ProductTypeTransportModes),
  excludedTariffZones: z.array(z.string()).optional(),
  description: LanguageAndTextTypeArray,
  configuration: FareProductTypeConfigSettings,
  isCollectionOfAccesses: z.boolean(),
  direction: Direction.optional(),
});
export type FareProductTypeConfig = z.infer<typeof FareProductTypeConfig>;

/** Kinds of tickets that stand together in the shop. */
export const FareProductGroup = z.object({
  transportModes: z.array(ProductTypeTransportModes),
  types: z.array(z.string()),
  heading: LanguageAndTextTypeArray.optional(),
});
export type FareProductGroup = z.infer<typeof FareProductGroup>;
