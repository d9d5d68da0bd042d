import { initializeApp } from 'firebase/app';

export const firebaseApp = initializeApp({ projectId: 'orv', apiKey: 'sandbox', appId: 'sandbox' });
