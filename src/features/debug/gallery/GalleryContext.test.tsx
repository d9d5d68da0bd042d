/*
 * Checks that the gallery replaces the app and that the app comes back with fresh state, and that
 * the switch is harmless without a provider. The small App counts its presses and turns the
 * gallery on at the second, so its count reveals whether it was mounted anew. The first test
 * relies on startsInGallery giving false.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { GalleryContextProvider, useGalleryContext } from './GalleryContext';

function App() {
  const { isEnabled, setEnabled } = useGalleryContext();
  const [presses, setPresses] = useState(0);
  const press = () => {
    setPresses(presses + 1);
    // presses is still the count before this press, so 1 means the second one.
    if (presses === 1) setEnabled(true);
  };
  return <button onClick={press}>{`${presses} presses, gallery ${isEnabled ? 'on' : 'off'}`}</button>;
}

const GalleryScreen = ({ onLeave }: { onLeave: () => void }) => (
  <button onClick={onLeave}>Back to app</button>
);

test('the gallery takes the place of the app, which starts anew afterwards', () => {
  render(
    <GalleryContextProvider GalleryScreen={GalleryScreen}>
      <App />
    </GalleryContextProvider>,
  );
  fireEvent.click(screen.getByText('0 presses, gallery off'));
  fireEvent.click(screen.getByText('1 presses, gallery off'));
  // Comparing the full list of buttons proves that the app is gone, not merely joined by the
  // gallery.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(['Back to app']);
  fireEvent.click(screen.getByText('Back to app'));
  // getByText throws when nothing matches, so it is the assertion: a count of 0 shows that App was
  // unmounted in between.
  screen.getByText('0 presses, gallery off');
});

// The context's default supplies a setEnabled that does nothing, so the second press still counts
// but the gallery stays off.
test('without a holder above, the switch does nothing', () => {
  render(<App />);
  fireEvent.click(screen.getByText(/^0/));
  fireEvent.click(screen.getByText(/^1/));
  screen.getByText('2 presses, gallery off');
});
