import { z } from 'zod';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { defaultStopSignalButtonConfig } from './defaults';
import { mapList, mapRecord } from './mapWithSchema';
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

/** Also reports a document that should hold a list, and doesn't. */
const mapExpectedList = <Schema extends z.ZodType>(schema: Schema, messageWithoutList: string) => {
  const mapItems = mapList(schema);
  return (value: unknown) => {
    if (!Array.isArray(value)) notifyBugsnag(messageWithoutList);
    return mapItems(value);
  };
};

export const mapLanguageAndTextType = (value: unknown) =>
  Array.isArray(value) && value.every((text) => text instanceof Object && 'lang' in text && 'value' in text)
    ? (value as LanguageAndTextTypeArray)
    : undefined;

export const mapToFareProductTypeConfigs = mapExpectedList(
  FareProductTypeConfig,
  'fare product configurations should be of type "array"',
);
export const mapToFareProductGroups = mapExpectedList(
  FareProductGroup,
  'fare product groups should be of type "array"',
);
export const mapToTransportModeFilterOptions = mapExpectedList(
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
