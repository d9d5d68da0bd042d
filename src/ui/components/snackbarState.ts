import isEqual from 'fast-deep-equal';
import { useEffect, useMemo, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { giveFocus } from '@/ui/accessibility/giveFocus';

export interface SnackbarTextContent {
  title?: string;
  description?: string;
  /** Tells two messages with the same text apart. */
  messageKey?: number;
}

export const snackbarAnimationDurationMS = 300;

export const getSnackbarHasTextContent = (content: SnackbarTextContent | undefined) =>
  !!content?.title || !!content?.description;

/** Long enough to read the text. */
export const getVisibleDurationMS = ({ title = '', description = '' }: SnackbarTextContent) =>
  Math.max(5000, (title.length + description.length) * 100);

/** Keeps the same value until its content changes, or for as long as it is frozen. */
export function useStableValue<Value>(value: Value, isFrozen = false) {
  const [held, setHeld] = useState(value);
  const isNew = !isFrozen && !isEqual(held, value);
  if (isNew) setHeld(value);
  return isNew ? value : held;
}

/** The value before its content last changed. */
export function useStablePreviousValue<Value>(value: Value): Value | undefined {
  const [{ current, previous }, setHeld] = useState<{ current: Value; previous?: Value }>({ current: value });
  if (isEqual(current, value)) return previous;
  setHeld({ current: value, previous: current });
  return current;
}

/** Shows new text for its time. With a screen reader it stays until it is closed. */
export function useSnackbarIsVisible(
  isDisabled: boolean,
  content: SnackbarTextContent | undefined,
  customVisibleDurationMS?: number,
) {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const visibleDurationMS = customVisibleDurationMS || getVisibleDurationMS(content ?? {});
  // Becomes a new record when there is a reason to show the text again. `pastOccasion` is the one whose time is over.
  const occasion = useMemo(
    () => ({ content, visibleDurationMS, isScreenReaderEnabled }),
    [content, visibleDurationMS, isScreenReaderEnabled],
  );
  const [pastOccasion, setPastOccasion] = useState<typeof occasion>();
  const hasText = getSnackbarHasTextContent(content);

  useEffect(() => {
    if (!hasText || occasion.isScreenReaderEnabled) return;
    const hide = () => setPastOccasion(occasion);
    const timer = setTimeout(hide, snackbarAnimationDurationMS + occasion.visibleDurationMS);
    return () => clearTimeout(timer);
  }, [hasText, occasion]);

  return {
    snackbarIsVisible: hasText && occasion !== pastOccasion && !isDisabled,
    hideSnackbar: () => setPastOccasion(occasion),
  };
}

/** For the element that the screen reader goes to when there is new text. */
export function useSnackbarScreenReaderFocus(isDisabled: boolean, content: SnackbarTextContent | undefined) {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const ref = useRef<View>(null);
  useEffect(() => {
    // Never in a browser: it would take the keyboard's focus from what the traveller is doing.
    if (!isScreenReaderEnabled || isDisabled || !getSnackbarHasTextContent(content)) return;
    const timer = setTimeout(() => giveFocus(ref), 50);
    return () => clearTimeout(timer);
  }, [isScreenReaderEnabled, isDisabled, content]);
  return ref;
}
