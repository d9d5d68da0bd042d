/** A keyboard has Escape in its place. */
export function followHardwareBack(onBack: () => boolean) {
  const onKeyDown = (event: KeyboardEvent) => {
    // An alert in front closes by itself, and alone.
    const isInAlert = event.target instanceof Element && event.target.closest('dialog');
    if (event.key === 'Escape' && !isInAlert && onBack()) event.preventDefault();
  };
  document.addEventListener('keydown', onKeyDown);
  return () => document.removeEventListener('keydown', onKeyDown);
}
