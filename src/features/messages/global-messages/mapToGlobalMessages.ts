import { enumFromString } from '@/core/utils/enumFromString';
import { isDefined } from '@/core/utils/isDefined';
import type { StoredDocument } from '@/platform/firebase/documents';
import type { StatusName } from '@/ui/theme';
import { isForThisApp, mapToLanguageAndTexts, mapToMillis, mapToRules } from '../rules/publishedFields';
import { GlobalMessageContextEnum, type GlobalMessageRecord } from './types';

/** Leaves out what is not meant for this phone, and what makes no message. */
export const mapToGlobalMessages = (documents: readonly StoredDocument[]) =>
  documents.map(mapToGlobalMessage).filter(isDefined);

function mapToGlobalMessage({ id, data }: StoredDocument): GlobalMessageRecord | undefined {
  const body = mapToLanguageAndTexts(data.body);
  if (data.active !== true || !isForThisApp(data)) return;
  if (!body || !Array.isArray(data.context) || !isMessageType(data.type)) return;
  return {
    id,
    type: data.type,
    subtle: data.subtle as boolean | undefined,
    active: true,
    context: data.context.map((place) => enumFromString(GlobalMessageContextEnum, place)).filter(isDefined),
    body,
    title: mapToLanguageAndTexts(data.title),
    link: mapToLanguageAndTexts(data.link),
    linkText: mapToLanguageAndTexts(data.linkText),
    isDismissable: data.isDismissable as boolean | undefined,
    startDate: mapToMillis(data.startDate),
    endDate: mapToMillis(data.endDate),
    rules: mapToRules(data.rules),
  };
}

const messageTypes: Record<StatusName, true> = { info: true, valid: true, warning: true, error: true };

const isMessageType = (type: unknown): type is StatusName =>
  typeof type === 'string' && Object.hasOwn(messageTypes, type);
