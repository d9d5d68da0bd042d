import { z } from 'zod';
import { listOfWhatFits, orElse } from '@/core/api/readAnswer';
import { LanguageAndTextTypeArray, NonEmptyTexts } from './languageAndText';
import { TransportModeType, TransportSubmodeType } from './transportModes';

export const LabelType = z.enum(['beta', 'new']);
export type LabelType = z.infer<typeof LabelType>;

export const TravelSearchTransportModeIcon = z.object({
  transportMode: TransportModeType,
  transportSubMode: TransportSubmodeType.optional(),
});
export type TravelSearchTransportModeIcon = z.infer<typeof TravelSearchTransportModeIcon>;

export const TravelSearchTransportModes = z.object({
  transportMode: TransportModeType,
  transportSubModes: z.array(TransportSubmodeType).optional(),
});
export type TravelSearchTransportModes = z.infer<typeof TravelSearchTransportModes>;

/** Means of transport that the traveller can leave out together. */
export const TransportModeFilterOption = z.object({
  id: z.string(),
  icon: TravelSearchTransportModeIcon,
  text: NonEmptyTexts,
  description: LanguageAndTextTypeArray.optional(),
  modes: z.array(TravelSearchTransportModes),
  selectedAsDefault: z.boolean(),
});
export type TransportModeFilterOption = z.infer<typeof TransportModeFilterOption>;

/** Transport on demand. */
export const FlexibleTransportOption = z.object({
  id: z.string(),
  title: NonEmptyTexts,
  label: LabelType.optional(),
  description: NonEmptyTexts,
});
export type FlexibleTransportOption = z.infer<typeof FlexibleTransportOption>;

export const TravelSearchPreferenceParameter = z.enum([
  'transferSlack',
  'transferPenalty',
  'waitReluctance',
  'walkReluctance',
  'walkSpeed',
]);
export type TravelSearchPreferenceParameter = z.infer<typeof TravelSearchPreferenceParameter>;

export const TravelSearchPreferenceOptionId = z.string().nonempty();
export type TravelSearchPreferenceOptionId = z.infer<typeof TravelSearchPreferenceOptionId>;

export const TravelSearchPreferenceOption = z.object({
  id: TravelSearchPreferenceOptionId,
  text: NonEmptyTexts,
  value: z.number().nonnegative(),
});
export type TravelSearchPreferenceOption = z.infer<typeof TravelSearchPreferenceOption>;

/** How the traveller likes to travel, such as slow on foot. */
export const TravelSearchPreference = z.object({
  type: TravelSearchPreferenceParameter,
  title: NonEmptyTexts,
  options: z.array(TravelSearchPreferenceOption).nonempty(),
  defaultOption: TravelSearchPreferenceOptionId,
});
export type TravelSearchPreference = z.infer<typeof TravelSearchPreference>;

export const TravelSearchFilters = z.object({
  transportModes: listOfWhatFits(TransportModeFilterOption),
  flexibleTransport: orElse(FlexibleTransportOption.optional(), undefined),
  /** All or none. */
  travelSearchPreferences: orElse(z.array(TravelSearchPreference).optional(), undefined),
});
export type TravelSearchFilters = z.infer<typeof TravelSearchFilters>;
