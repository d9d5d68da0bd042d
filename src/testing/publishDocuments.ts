import { act } from '@testing-library/react';
import { vi } from 'vitest';
import { followDocuments } from '@/platform/firebase/documents';

/** Hands a collection, by id, to whoever follows it. For tests that replace `platform/firebase/documents`. */
export async function publishDocuments(
  collection: string,
  documents: Record<string, object>,
  { isFromCache = false } = {},
) {
  const call = vi.mocked(followDocuments).mock.calls.findLast(([path]) => path.endsWith(collection));
  const snapshot = Object.entries(documents).map(([id, data]) => ({ id, data: { ...data } }));
  await act(async () => call![1].onChange({ documents: snapshot, isFromCache }));
}
