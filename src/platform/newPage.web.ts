/** Whoever has asked for a new page gets it at once, or not at all: later they may be in the middle of something. */
const LONGEST_CHECK_MS = 3000;

/** Whether the server answers. Without a network, a page that is loaded anew would be lost. */
export const canLoadNewPage = () =>
  Promise.race([
    fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
      ({ ok }) => ok,
      () => false,
    ),
    new Promise<boolean>((resolve) => setTimeout(resolve, LONGEST_CHECK_MS, false)),
  ]);

export const loadNewPage = () => location.reload();
