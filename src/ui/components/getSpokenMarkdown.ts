/*
 * Walks the tokens of a markdown text and gathers their words into one string. Blocks and list
 * items are parted by a pause, while the pieces inside a block run on without one.
 */
import type { Token, Tokens } from 'marked';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { readMarkdown } from './markdownTokens';

/** A markdown text without its marks and addresses, for a screen reader. */
export const getSpokenMarkdown = (markdown: string) => speakBlocks(readMarkdown(markdown));

/**
 * Empty results go before the joining; otherwise the blank line between two paragraphs would give
 * two pauses in a row.
 */
const speakBlocks = (blocks: Token[]): string => blocks.map(speak).filter(Boolean).join(screenReaderPause);

/**
 * A token with children speaks through them, which is how nested marks fall away: a bold word
 * gives just the word.
 */
function speak(token: Token): string {
  if (token.type === 'space') return '';
  if (token.type === 'br') return screenReaderPause;
  if (token.type === 'list') return speakBlocks((token as Tokens.List).items);
  if ('tokens' in token && token.tokens) return token.tokens.map(speak).join('');
  return 'text' in token ? token.text : token.raw;
}
