import { getApp } from '@react-native-firebase/app';
import { initializeFirestore } from '@react-native-firebase/firestore';

initializeFirestore(getApp(), { ignoreUndefinedProperties: true });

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
} from '@react-native-firebase/firestore';
