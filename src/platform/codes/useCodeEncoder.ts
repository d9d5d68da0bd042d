import { isBrowser } from '../isBrowser';
import { createLateScript } from '../lateScript';

type CodeEncoder = typeof import('./encoder');

/** How many codes are made ahead: the first ones take many times longer than those after them. */
const PRACTICE_COUNT = isBrowser ? 5 : 1;
/** Between two of them, so that the traveller can scroll meanwhile. */
const PAUSE_MS = 150;
/** As long as the text of a real code. */
const PRACTICE_TEXT = 'Nobody ever sees this code. '.repeat(5);

/** The encoder is large. Where a ticket shows, it comes before anybody asks for the code. */
export const { load: loadCodeEncoder, useScript: useCodeEncoder } = createLateScript(async () => {
  const encoder = await import('./encoder');
  void practise(encoder);
  return encoder;
});

async function practise({ renderAztec }: CodeEncoder) {
  for (let count = 0; count < PRACTICE_COUNT; count++) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    renderAztec(PRACTICE_TEXT);
  }
}
