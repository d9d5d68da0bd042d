/*
 * Draws markdown as native text elements in two ways: styled, with links that open, or stripped to
 * plain words for a preview. Both start from the same tokens and choose by the token's kind. Only
 * paragraphs are followed down into their children; other kinds are drawn from their own text, so
 * marks nested inside them show as written.
 */
import type { Token, Tokens } from 'marked';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle, View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { openPublishedUrl } from '@/platform/openUrl';
import { textTypeStyles } from '@/ui/theme';
import { readMarkdown } from './markdownTokens';

interface MarkdownOptions {
  /**
   * Spread on the text elements for content. Its style also reaches headings and list rows, but
   * bold, italic and link pieces set their own instead.
   */
  textProps?: TextProps;
  spacingBetweenListElements?: number;
}

/** A small markdown text as elements that stand one below the other. */
export const renderMarkdown = (markdown: string, options: MarkdownOptions = {}) =>
  readMarkdown(markdown).map((token, index) => renderToken(token, index, options));

/**
 * Calls itself for the pieces of a paragraph, which become text elements nested in the paragraph's
 * own.
 */
function renderToken(token: Token, key: number, options: MarkdownOptions) {
  const { textProps } = options;
  // The style comes after the spread properties, so one that is passed in replaces the style in
  // `textProps` and is not merged with it.
  const text = (content: string, style: StyleProp<TextStyle> = textProps?.style) => (
    <Text key={key} {...textProps} style={style}>
      {content}
    </Text>
  );
  switch (token.type) {
    case 'paragraph':
      return (
        <Text key={key} {...textProps}>
          {token.tokens?.map((child, index) => renderToken(child, index, options))}
        </Text>
      );
    case 'text':
      return text(token.text);
    case 'strong':
      return text(token.text, styles.strong);
    case 'heading':
      // Merged by hand, unlike bold text in a paragraph: a heading has no text element around it
      // here from which to inherit the size and colour.
      return text(token.text, [textProps?.style, styles.strong]);
    case 'em':
      return text(token.text, styles.emphasis);
    case 'link':
      return (
        <Text
          key={key}
          accessibilityRole="link"
          onPress={() => openLink(token.href)}
          {...openWithKey(token.href)}
          {...textProps}
          style={styles.link}
        >
          {token.text}
        </Text>
      );
    case 'html':
      // Only this exact spelling breaks the line. Other HTML is shown as letters, so a script tag
      // appears on the screen and does not run.
      return token.raw === '<br>' ? <Text key={key}>{'\n'}</Text> : text(token.raw);
    case 'br':
      return <Text key={key}>{'\n'}</Text>;
    case 'space':
      // An empty line, which has no height in a browser when it is quite empty.
      return <Text key={key}> </Text>;
    case 'list':
      return <MarkdownList key={key} list={token as Tokens.List} {...options} />;
    default:
      // Inline code ends up here, for example, and is shown with its backticks.
      console.warn(`No way to show markdown of the kind "${token.type}": ${token.raw}`);
      return text(token.raw);
  }
}

/**
 * Rows are numbered by their place, so a list written from 3 still starts at 1. An item's text is
 * drawn as one string, with any marks inside it left in.
 */
function MarkdownList({
  list,
  textProps,
  spacingBetweenListElements = 0,
}: MarkdownOptions & { list: Tokens.List }) {
  return list.items.map(({ text }, index) => (
    <View key={index} style={[styles.listRow, { marginTop: spacingBetweenListElements }]}>
      <Text {...textProps}>{list.ordered ? `${index + 1}. ` : '• '}</Text>
      <Text {...textProps} style={[textProps?.style, styles.listText]}>
        {text}
      </Text>
    </View>
  ));
}

/** A browser gives no keys to what only has the role of a link. */
const openWithKey = (url: string) => ({
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && openLink(url),
});

/**
 * A link that fails to open is reported here, so callers need not handle the promise.
 */
const openLink = (url: string) => openPublishedUrl(url).catch(notifyBugsnag);

/** The same text without its marks, for previews of one line. Goes into one text element. */
export const stripMarkdown = (markdown: string) => readMarkdown(markdown).map(stripToken);

/**
 * Line breaks and blank lines become single spaces, which keeps the preview on one line. A
 * paragraph gives an array of its pieces without an element of its own.
 */
function stripToken(token: Token, key: number): React.ReactNode {
  switch (token.type) {
    case 'text':
    case 'heading':
    case 'strong':
    case 'html':
    case 'em':
    case 'link':
      return <Text key={key}>{token.text}</Text>;
    case 'paragraph':
      return token.tokens?.map(stripToken);
    case 'br':
    case 'space':
      return <Text key={key}> </Text>;
    case 'list':
      // Each item brings its own space, also the last one: "én" and "to" give "én to ".
      return <Text key={key}>{(token as Tokens.List).items.map(({ text }) => `${text} `).join('')}</Text>;
    default:
      return <Text key={key}>{token.raw}</Text>;
  }
}

/**
 * Bold borrows only the weight from the theme's bold type, so the size stays that of the text
 * around it.
 */
const styles = StyleSheet.create({
  strong: { fontWeight: textTypeStyles['body__primary--bold'].fontWeight },
  emphasis: { fontStyle: 'italic' },
  link: { textDecorationLine: 'underline' },
  listRow: { flexDirection: 'row' },
  listText: { flex: 1, flexWrap: 'wrap' },
});
