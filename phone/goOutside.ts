import { setTimeout as wait } from 'node:timers/promises';
import type { Phone } from './phone';

const TIME_TO_RETURN_MS = 30;

/** Another app, or the browser, comes in front of this one until the traveller or a link leads back. */
export function goOutside({ emit, pages }: Phone, url: string) {
  const change = (state: string) => emit('appStateDidChange', { app_state: state });
  const page = {
    url,
    // The app gets the link before it is in front again.
    async answer(link: string) {
      emit('url', { url: link });
      await wait(TIME_TO_RETURN_MS);
      change('active');
    },
    close: () => change('active'),
  };
  setTimeout(() => {
    change('background');
    pages.push(page);
  });
}
