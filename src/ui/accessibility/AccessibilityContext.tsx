/*
 * Keeps track of whether a screen reader is on, and shares it with the components below through a
 * context.
 */
import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { followScreenReader } from '@/platform/screenReader';

export interface AccessibilityContextState {
  isScreenReaderEnabled: boolean;
}

/**
 * Without a provider around it, a component is told that the screen reader is off.
 */
export const AccessibilityContext = createContext<AccessibilityContextState>({
  isScreenReaderEnabled: false,
});

export const useAccessibilityContext = () => useContext(AccessibilityContext);

export function AccessibilityContextProvider({ children }: PropsWithChildren) {
  const [isScreenReaderEnabled, setIsScreenReaderEnabled] = useState(false);
  // What `followScreenReader` returns is the effect's cleanup; the empty list keeps it to one
  // subscription per mount.
  useEffect(() => followScreenReader(setIsScreenReaderEnabled), []);
  return <AccessibilityContext value={{ isScreenReaderEnabled }}>{children}</AccessibilityContext>;
}
