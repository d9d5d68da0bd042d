import type { Phone } from './phone';

/** Another app, or the browser, comes in front of this one until a link leads back. */
export function goOutside({ emit, pages }: Phone, url: string) {
  const change = (state: string) => emit('appStateDidChange', { app_state: state });
  setTimeout(() => change('background'));
  pages.push({
    url,
    answer(link) {
      change('active');
      emit('url', { url: link });
    },
  });
}
