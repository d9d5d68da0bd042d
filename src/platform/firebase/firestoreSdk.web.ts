import {
  connectFirestoreEmulator,
  initializeFirestore,
  persistentLocalCache,
  persistentMultipleTabManager,
} from 'firebase/firestore';
import { sandboxUrl } from '../sandboxUrl';
import { firebaseApp } from './firebaseApp.web';

const { hostname, port } = new URL(sandboxUrl);
connectFirestoreEmulator(
  initializeFirestore(firebaseApp, {
    ignoreUndefinedProperties: true,
    // A ticket that was here once is here without a network, too.
    localCache: persistentLocalCache({ tabManager: persistentMultipleTabManager() }),
  }),
  hostname,
  Number(port),
);

export {
  addDoc,
  collection,
  disableNetwork,
  doc,
  enableNetwork,
  getDocsFromServer,
  getFirestore,
  onSnapshot,
  query,
  where,
} from 'firebase/firestore';
