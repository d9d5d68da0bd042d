import { expect, test, vi } from 'vitest';
import { readDocumentsFromServer } from './documents';

vi.mock('./sdk', () => ({}));
/** As after a dead spot: it asks nobody until it looks for the network. */
vi.mock('./firestoreSdk', () => {
  let isOnline = false;
  return {
    getFirestore: () => undefined,
    collection: () => undefined,
    query: () => undefined,
    disableNetwork: async () => (isOnline = false),
    enableNetwork: async () => (isOnline = true),
    async getDocsFromServer() {
      if (!isOnline) throw new Error('Failed to get documents from server');
      return { docs: [] };
    },
  };
});

test('the server is asked as soon as it is wanted, also after a dead spot', async () => {
  await expect(readDocumentsFromServer('customers', {})).resolves.toEqual([]);
});
