/** Returns what gives the focus back to the element of the page that has it now, if nothing else has got it. */
export function keepFocus() {
  const focused = document.activeElement;
  return () => {
    const holder = document.activeElement;
    const isLost = !holder || holder === document.body || !!holder.closest('[inert]');
    if (isLost && focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
}
