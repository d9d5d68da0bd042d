import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import * as documentStore from '@/platform/firebase/documents';
import {
  FirestoreConfigurationContextProvider,
  useFirestoreConfigurationContext,
} from './FirestoreConfigurationContext';

test('starting anew forgets what was held, and ends the old question', async () => {
  const unfollow = vi.fn();
  const follow = vi.spyOn(documentStore, 'followDocuments').mockReturnValue(unfollow);
  const publish = (subscription: number, vatPercent: number) =>
    follow.mock.calls[subscription]?.[1].onChange({
      documents: [{ id: 'other', data: { vatPercent } }],
      isFromCache: false,
    });
  const { result } = renderHook(useFirestoreConfigurationContext, {
    wrapper: FirestoreConfigurationContextProvider,
  });
  expect(result.current).toMatchObject({ vatPercent: 12, firestoreConfigStatus: 'loading' });

  publish(0, 15);
  await waitFor(() => expect(result.current.firestoreConfigStatus).toBe('success'));
  expect(result.current.vatPercent).toBe(15);

  act(() => result.current.resubscribeFirestoreConfig());
  expect(unfollow).toHaveBeenCalledOnce();
  expect(result.current).toMatchObject({ vatPercent: 12, firestoreConfigStatus: 'loading' });

  publish(1, 25);
  await waitFor(() => expect(result.current.vatPercent).toBe(25));
});
