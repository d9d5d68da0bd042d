import type { RefObject } from 'react';
import type { View } from 'react-native';
import { afterInteractions } from '@/platform/afterInteractions';
import { focusElement, isFocusInScreenOf } from '@/platform/screenReader';

type FocusRef = RefObject<View | null>;

/** Moves the screen reader to an element once the screen has settled. */
export function giveFocus(ref: FocusRef | null | undefined) {
  if (ref?.current) onceSettled(() => focusElement(ref.current));
}

/** The same for somebody who comes back to the element's screen. */
export function giveFocusOnReturn(ref: FocusRef) {
  onceSettled(() => {
    if (!isFocusInScreenOf(ref.current)) focusElement(ref.current);
  });
}

const onceSettled = (action: () => void) => afterInteractions(() => setTimeout(action, 100));
