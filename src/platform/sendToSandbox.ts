import { sandboxUrl } from './sandboxUrl';

/** Leaves what an outside service would get where a person can read it. */
export const sendToSandbox = (service: 'screen-views' | 'support-chat', content: object) =>
  fetch(`${sandboxUrl}/sinks/${service}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(content),
  }).then(
    () => undefined,
    () => undefined,
  );
