/*
 * Splits markdown into tokens and sets typographic signs in the text that stands at the top or
 * directly in a paragraph.
 */
import { type Token, lexer } from 'marked';

/** The parts of a small markdown text, with typographic punctuation in its plain runs. */
export const readMarkdown = (markdown: string) => lexer(markdown).map(withTypography);

/**
 * Gives back copies and leaves `raw` as written. Bold text, links and lists pass through
 * unchanged.
 */
function withTypography(token: Token): Token {
  if (token.type === 'text' && 'text' in token) return { ...token, text: toTypographic(token.text) };
  if (token.type === 'paragraph' && token.tokens) {
    return { ...token, tokens: token.tokens.map(withTypography) };
  }
  return token;
}

/**
 * The order matters. Three hyphens go before two, or "---" would become "–-". Opening quotes are
 * found by what stands before them, and those left over become closing ones or apostrophes.
 */
export const toTypographic = (text: string) =>
  text
    .replaceAll('---', '—')
    .replaceAll('--', '–')
    .replaceAll('...', '…')
    .replaceAll(/(^|[\s([{/–—-])'/g, '$1‘')
    .replaceAll("'", '’')
    .replaceAll(/(^|[\s([{/–—‘-])"/g, '$1“')
    .replaceAll('"', '”');
