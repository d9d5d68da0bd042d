import { expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { getCurrentUser, signOut } from '@/platform/firebase/auth';
import { keyValueStore } from '@/platform/keyValueStore';
import { prepareApp } from './prepareApp';

vi.mock('@/platform/firebase/auth');

test('the app opens although the user of an earlier installation can not be deleted without a network', async () => {
  const notify = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
  const leftover = { isAnonymous: true, delete: () => Promise.reject(new Error('No network')) };
  vi.mocked(getCurrentUser).mockResolvedValue(leftover as never);
  vi.mocked(signOut).mockImplementation(async () => void vi.mocked(getCurrentUser).mockResolvedValue(null));

  await prepareApp();
  expect(signOut).toHaveBeenCalledOnce();
  expect(await keyValueStore.getItem('install_id')).toMatch(/^[0-9a-f-]{36}$/);
  expect(notify).toHaveBeenCalledOnce();
});
