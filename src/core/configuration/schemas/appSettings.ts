import { z } from 'zod';
import { orElse } from '@/core/api/readAnswer';
import { defaultStopSignalButtonConfig } from '../defaults';
import { LanguageAndTextTypeArray, TextsByLanguage } from './languageAndText';
import { TransportModeType, TransportSubmodeType } from './transportModes';

export const AppTexts = z.object({
  /** Why a ticket costs less than usual. */
  discountInfo: TextsByLanguage,
});
export type AppTexts = z.infer<typeof AppTexts>;

const Link = orElse(TextsByLanguage.optional(), undefined);

/** Addresses, each for every language. */
export const ConfigurableLinks = z.object({
  ticketingInfo: Link,
  termsInfo: Link,
  inspectionInfo: Link,
  refundInfo: Link,
  flexTransportInfo: Link,
  dataSharingInfo: Link,
  appA11yStatement: Link,
  iosStoreListing: Link,
  androidStoreListing: Link,
  externalRealtimeMap: Link,
  tileServerBaseUrl: Link,
  mapboxSpriteUrl: Link,
  mobilityTermsUrl: Link,
});
export type ConfigurableLinks = z.infer<typeof ConfigurableLinks>;

/** A boat connection beside those that the harbour service knows. Both ends are stop places. */
export const HarborConnectionOverride = z.object({
  from: z.string(),
  to: z.string(),
  isFree: z.boolean().optional(),
});
export type HarborConnectionOverride = z.infer<typeof HarborConnectionOverride>;

export const HarborConnectionOverrides = z.object({ overrides: z.array(HarborConnectionOverride) });
export type HarborConnectionOverrides = z.infer<typeof HarborConnectionOverrides>;

export const NotificationGroup = z.object({
  id: z.string(),
  enabled: z.boolean(),
  salesPackages: z.array(z.string()),
  toggleDescription: LanguageAndTextTypeArray,
  toggleTitle: LanguageAndTextTypeArray,
});
export type NotificationGroup = z.infer<typeof NotificationGroup>;

export const NotificationGroups = z.array(NotificationGroup);
export type NotificationGroups = z.infer<typeof NotificationGroups>;

export const NotificationMode = z.object({ id: z.string(), enabled: z.boolean() });
export type NotificationMode = z.infer<typeof NotificationMode>;

export const NotificationModes = z.array(NotificationMode);
export type NotificationModes = z.infer<typeof NotificationModes>;

export const NotificationConfig = z.object({ groups: NotificationGroups, modes: NotificationModes });
export type NotificationConfig = z.infer<typeof NotificationConfig>;

export const StopSignalModeAndSubmodes = z.object({
  mode: TransportModeType,
  /** All of the mode when there is no list. */
  submodes: z.array(TransportSubmodeType).optional(),
});
export type StopSignalModeAndSubmodes = z.infer<typeof StopSignalModeAndSubmodes>;

/** Where and when a traveller can ask the driver to stop: in minutes before the vehicle comes. */
export const StopSignalButtonConfig = z.object({
  activationWindowStartMinutesBefore: z
    .number()
    .default(defaultStopSignalButtonConfig.activationWindowStartMinutesBefore),
  activationWindowEndMinutesBefore: z
    .number()
    .default(defaultStopSignalButtonConfig.activationWindowEndMinutesBefore),
  modes: z.array(StopSignalModeAndSubmodes).default(defaultStopSignalButtonConfig.modes),
});
export type StopSignalButtonConfig = z.infer<typeof StopSignalButtonConfig>;
