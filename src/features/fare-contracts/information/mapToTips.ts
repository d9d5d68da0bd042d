import type { LanguageAndTextType } from '@/core/configuration/types';
import { mapToLanguageAndTexts } from '@/features/messages/rules/publishedFields';
import type { StoredDocument } from '@/platform/firebase/documents';

interface Tip {
  id: string;
  title: LanguageAndTextType[];
  description: LanguageAndTextType[];
}

/** Leaves out what is no tip. */
export const mapToTips = (documents: StoredDocument[]): Tip[] =>
  documents.flatMap(({ id, data }) => {
    const title = mapToLanguageAndTexts(data.title);
    const description = mapToLanguageAndTexts(data.description);
    return title && description ? { id, title, description } : [];
  });
