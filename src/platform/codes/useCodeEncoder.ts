import { useEffect, useState } from 'react';
import { keepTrying } from '../keepTrying';

type CodeEncoder = typeof import('./encoder');

let encoder: CodeEncoder | undefined;
let loading: Promise<CodeEncoder> | undefined;

/** The encoder is large. Where a ticket shows, it comes before anybody asks for the code. */
export const loadCodeEncoder = () => (loading ??= keepTrying(() => import('./encoder')).then(warmUp));

/** The first code takes several times as long as those after it. */
function warmUp(loaded: CodeEncoder) {
  loaded.renderAztec('Nobody sees this one');
  return (encoder = loaded);
}

/** Nothing until the encoder is there. */
export function useCodeEncoder() {
  const [held, setHeld] = useState(encoder);
  useEffect(() => {
    if (!held) void loadCodeEncoder().then(setHeld);
  }, [held]);
  return held;
}
