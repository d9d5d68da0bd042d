/** Runs a step once the screen shows what the last touch has changed. Returns a function that cancels it. */
export function afterInteractions(step: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(step);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}
