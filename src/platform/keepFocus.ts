/** Remembers the focused element. Returns a function that focuses it again, unless another element has the focus. */
export function keepFocus() {
  const focused = document.activeElement;
  return () => {
    const holder = document.activeElement;
    const isLost = !holder || holder === document.body || !!holder.closest('[inert]');
    if (isLost && focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
}
