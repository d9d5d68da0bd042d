/*
 * Checks what markdown looks like once drawn, by way of ThemeText for full texts and
 * `stripMarkdown` for previews. Most checks compare `textContent`, which runs neighbouring
 * elements together, so two list rows read as "1. Én2. To".
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { stripMarkdown } from './renderMarkdown';
import { ThemeText } from './ThemeText';

/**
 * Hoisted because `vi.mock` is moved above the imports and its factory needs this function. It is
 * async since the code that opens links calls `catch` on the result.
 */
const openPublishedUrl = vi.hoisted(() => vi.fn(async () => undefined));
vi.mock('@/platform/openUrl', () => ({ openPublishedUrl }));

const draw = (markdown: string) => render(<ThemeText isMarkdown>{markdown}</ThemeText>).container;

test.each([
  ['Ta **buss** nå', 'Ta buss nå'],
  ['Kjøp "Enkelt" -- nå...', 'Kjøp “Enkelt” – nå…'],
  ['Én<br>To', 'Én\nTo'],
  ['Én  \nTo', 'Én\nTo'],
  ['Én\nTo', 'Én\nTo'],
  ['3. Én\n4. To', '1. Én2. To'],
  ['- **Én**', '• **Én**'],
  ['<script>alert(1)</script>', '<script>alert(1)</script>'],
])('%j is shown as %j', (markdown, text) => {
  expect(draw(markdown).textContent).toBe(text);
});

test('what has no look of its own is shown as it was written', () => {
  // Silences the expected warning and counts it, so falling back to the written form cannot go
  // unnoticed.
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  expect(draw('Bruk `kode`').textContent).toBe('Bruk `kode`');
  expect(warn).toHaveBeenCalledOnce();
});

test('a link opens', () => {
  draw('Les [mer](https://example.org)');
  fireEvent.click(screen.getByRole('link', { name: 'mer' }));
  expect(openPublishedUrl).toHaveBeenCalledWith('https://example.org');
});

test('a preview is one line without marks', () => {
  // The blank line gives the space before "én", and each list item adds one after itself, hence
  // the space at the end.
  const { container } = render(<Text>{stripMarkdown('Ta **bussen**\n\n- én\n- to')}</Text>);
  expect(container.textContent).toBe('Ta bussen én to ');
});
