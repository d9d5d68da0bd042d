import type { RefObject } from 'react';
import type { View } from 'react-native';
import { afterInteractions } from '@/platform/afterInteractions';
import { focusElement } from '@/platform/screenReader';

/** Moves the screen reader to an element once the screen has settled. */
export function giveFocus(ref: RefObject<View | null> | null | undefined) {
  if (!ref?.current) return;
  afterInteractions(() => setTimeout(() => focusElement(ref.current), 100));
}
