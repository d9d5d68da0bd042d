/** Whether the server answers. Without a network, a page that is loaded anew would be lost. */
export const canLoadNewPage = () =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

export const loadNewPage = () => location.reload();
