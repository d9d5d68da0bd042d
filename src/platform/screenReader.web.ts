import type { View } from 'react-native';

/** A page can't know: it is made to work for both, and shows what it would hide from a screen reader. */
export function followScreenReader(onChange: (isOn: boolean) => void) {
  onChange(false);
  return () => undefined;
}

/** In the page from the start: a text that comes along with its region is not read. */
const liveRegion = document.createElement('div');
liveRegion.setAttribute('aria-live', 'polite');
liveRegion.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
document.body.append(liveRegion);

/** Time enough to be read aloud. A text that stayed would be found at the end of every page. */
const ANNOUNCEMENT_MS = 5000;

export function announce(text: string, _options?: { queue?: boolean }) {
  // A new element, so that the same text is read again.
  const line = document.createElement('p');
  line.textContent = text;
  liveRegion.replaceChildren(line);
  setTimeout(() => line.remove(), ANNOUNCEMENT_MS);
}

/** Whoever comes back to a screen is on what they left it with, and stays there. */
export function isFocusInScreenOf(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  return !!element?.closest('[data-screen]')?.contains(document.activeElement);
}

export function focusElement(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  // Whoever is typing keeps the keyboard.
  if (!element || document.activeElement?.matches('input, textarea, select')) return;
  if (!element.matches('a[href], button, input, [tabindex]')) {
    element.tabIndex = -1;
    // A heading or a text is no place to press, so it needs no frame.
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
