import { z } from 'zod';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { isDefined } from '@/core/utils/isDefined';
import { defaultStopSignalButtonConfig } from './defaults';
import { HarborConnectionOverride, NotificationConfig, StopSignalButtonConfig } from './schemas/appSettings';
import { FareProductGroup, FareProductTypeConfig } from './schemas/fareProductTypes';
import type { LanguageAndTextTypeArray } from './schemas/languageAndText';
import {
  BonusProduct,
  BonusTexts,
  MobilityOperator,
  OperatorBenefitId,
  ScooterConsentLine,
  ScooterFaq,
} from './schemas/mobility';
import {
  FlexibleTransportOption,
  TransportModeFilterOption,
  TravelSearchPreference,
} from './schemas/travelSearch';

// Each takes whatever a document holds and gives nothing for what it can't use.

const mapRecord =
  <Schema extends z.ZodType>(schema: Schema) =>
  (value: unknown): z.infer<Schema> | undefined =>
    schema.safeParse(value).data;

/** Leaves out the items that don't fit, so that one odd item doesn't empty a screen. */
const mapList =
  <Schema extends z.ZodType>(schema: Schema, messageWithoutList?: string) =>
  (value: unknown): z.infer<Schema>[] | undefined => {
    if (Array.isArray(value)) return value.map(mapRecord(schema)).filter(isDefined);
    if (messageWithoutList) notifyBugsnag(messageWithoutList);
  };

export const mapLanguageAndTextType = (value: unknown) =>
  Array.isArray(value) && value.every((text) => text instanceof Object && 'lang' in text && 'value' in text)
    ? (value as LanguageAndTextTypeArray)
    : undefined;

export const mapToFareProductTypeConfigs = mapList(
  FareProductTypeConfig,
  'fare product configurations should be of type "array"',
);
export const mapToFareProductGroups = mapList(
  FareProductGroup,
  'fare product groups should be of type "array"',
);
export const mapToTransportModeFilterOptions = mapList(
  TransportModeFilterOption,
  'Transport mode filters should be of type "array"',
);
/** All or none. */
export const mapToTravelSearchPreferences = mapRecord(z.array(TravelSearchPreference));
export const mapToFlexibleTransportOption = mapRecord(FlexibleTransportOption);

export const mapToNotificationConfig = mapRecord(NotificationConfig);
export const mapToStopSignalButtonConfig = (value: unknown) =>
  mapRecord(StopSignalButtonConfig)(value) ?? defaultStopSignalButtonConfig;
export const mapToHarborConnectionOverride = mapList(HarborConnectionOverride);

export const mapToMobilityOperators = mapList(MobilityOperator);
export const mapToScooterFaqs = mapList(ScooterFaq);
export const mapToScooterConsentLines = mapList(ScooterConsentLine);
export const mapToBonusProducts = mapList(BonusProduct);
export const mapToBonusTexts = mapRecord(BonusTexts);
export const mapToBenefitIdsRequiringValueCode = mapList(OperatorBenefitId);
