import { z } from 'zod';
import { listOfWhatFits, readIfFits } from '@/core/api/readAnswer';
import { compareVersion } from '@/core/configuration/compareVersion';
import type { LanguageAndTextType } from '@/core/configuration/types';
import { isBlank, isDefined } from '@/core/utils/isDefined';
import { appVersion, osName } from '@/platform/deviceInfo';
import { type Rule, RuleOperator } from './checkRules';

// What operators publish comes unchecked. Each reader takes whatever a document holds, and never fails.

const Rule = z.object({
  variable: z.string(),
  operator: z.enum(RuleOperator),
  value: z.union([z.string(), z.number(), z.boolean(), z.null()]),
  groupId: z.string().optional(),
});

export const mapToRule = (value: unknown): Rule | undefined => readIfFits(Rule, value);

export const mapToRules = (value: unknown) =>
  Array.isArray(value) ? value.map(mapToRule).filter(isDefined) : [];

const PublishedTexts = listOfWhatFits(z.object({ lang: z.enum(['nob', 'eng', 'nno']), value: z.string() }));

/** Nothing when there is no list; one without a text that the app can show is still a list. */
export const mapToLanguageAndTexts = (value: unknown): LanguageAndTextType[] | undefined =>
  readIfFits(PublishedTexts, value);

/** Only a point in time counts, not a text or a number. */
export const mapToMillis = (value: unknown) => (value instanceof Date ? value.getTime() : undefined);

/** Whether a document is meant for this kind of phone and this version of the app. */
export const isForThisApp = ({ appPlatforms, appVersionMin, appVersionMax }: Record<string, unknown>) =>
  (isBlank(appPlatforms) || includesThisPlatform(appPlatforms)) &&
  !(compareToThisVersion(appVersionMin) > 0) &&
  !(compareToThisVersion(appVersionMax) < 0);

const includesThisPlatform = (platforms: unknown) =>
  Array.isArray(platforms) &&
  platforms.some((platform) => typeof platform === 'string' && platform.toLowerCase() === osName);

function compareToThisVersion(bound: unknown) {
  if (typeof bound === 'number') return bound - Number(appVersion);
  return typeof bound === 'string' ? compareVersion(bound, appVersion) : NaN;
}
