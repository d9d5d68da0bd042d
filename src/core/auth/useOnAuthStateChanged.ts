import { useEffect } from 'react';
import { type AuthUser, onAuthStateChanged } from '@/platform/firebase/auth';

/** Tells who uses the app, now and after every sign-in. A new listener is told at once. */
export function useOnAuthStateChanged(listener: (user: AuthUser | null) => void) {
  useEffect(() => onAuthStateChanged(listener), [listener]);
}
