import { deleteApp, initializeApp } from 'firebase/app';
import { connectFirestoreEmulator, initializeFirestore } from 'firebase/firestore';
import { onTestFinished } from 'vitest';

/** The SDK's own document store, connected to a sandbox until the test ends. */
export function openFirestore(sandboxUrl: string) {
  const app = initializeApp({ projectId: 'orv', apiKey: 'sandbox', appId: 'sandbox' }, sandboxUrl);
  onTestFinished(() => deleteApp(app));
  const settingsForNode: object = { useFetchStreams: true };
  const firestore = initializeFirestore(app, settingsForNode);
  connectFirestoreEmulator(firestore, '127.0.0.1', Number(new URL(sandboxUrl).port));
  return firestore;
}
