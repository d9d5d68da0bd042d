/*
 * Turns stored documents into announcement records, and leaves out those that cannot be shown. The
 * fields are converted first, and only then are the required ones checked together. A document
 * that fails gives undefined, which the list version filters out, so one bad document does not
 * stop the others.
 */
import { enumFromString } from '@/core/utils/enumFromString';
import { isDefined } from '@/core/utils/isDefined';
import type { StoredDocument } from '@/platform/firebase/documents';
import { isForThisApp, mapToLanguageAndTexts, mapToMillis, mapToRules } from '../rules/publishedFields';
import { ActionType, type AnnouncementRecord } from './types';

/** Leaves out what is not meant for this phone, and what makes no announcement. */
export const mapToAnnouncements = (documents: readonly StoredDocument[]) =>
  documents.map(({ id, data }) => mapToAnnouncement(id, data)).filter(isDefined);

export function mapToAnnouncement(id: string, data: StoredDocument['data']): AnnouncementRecord | undefined {
  const summary = mapToLanguageAndTexts(data.summary);
  const fullTitle = mapToLanguageAndTexts(data.fullTitle);
  const body = mapToLanguageAndTexts(data.body);
  const actionButton = mapToActionButton(data.actionButton);
  // Only the boolean true counts as active; a missing value or the text 'true' does not.
  if (data.active !== true || !isForThisApp(data)) return;
  // These four are required. The summary title, the pictures and the dates may be missing.
  if (!summary || !fullTitle || !body || !actionButton) return;
  return {
    id,
    active: true,
    summaryTitle: mapToLanguageAndTexts(data.summaryTitle),
    summary,
    summaryImage: asText(data.summaryImage),
    fullTitle,
    body,
    mainImage: asText(data.mainImage),
    isDismissable: data.isDismissable as boolean | undefined,
    startDate: mapToMillis(data.startDate),
    endDate: mapToMillis(data.endDate),
    rules: mapToRules(data.rules),
    actionButton,
  };
}

function mapToActionButton(value: unknown) {
  // A missing button becomes an empty object, so its type is undefined and the whole announcement
  // falls away.
  const { label, url, actionType } = (value ?? {}) as Record<string, unknown>;
  const type = enumFromString(ActionType, asText(actionType));
  return type && { label: mapToLanguageAndTexts(label), url: asText(url), actionType: type };
}

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);
