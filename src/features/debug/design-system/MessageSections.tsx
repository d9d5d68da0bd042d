/*
 * Shows message boxes and message texts in each status type, with the variations in title,
 * markdown, dismissal, action, link and icon. Both sections map a list of props to rows and use
 * the message as the key, so messages must be unique within a list. Handlers only raise alerts,
 * while the link example takes its text and address from webSite.
 */
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { showAlert } from '@/platform/alert';
import { MessageInfoBox, type MessageInfoBoxProps } from '@/ui/components/MessageInfoBox';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { useThemeContext } from '@/ui/theme';
import { presser } from './presser';
import { webSite } from './webSite';

/**
 * The line breaks are part of the string, and so would be any indentation, which is why the
 * following lines start at the margin. Bold, italics, quotes and non-ASCII letters are mixed to
 * exercise the markdown path.
 */
const MARKDOWN = `This is a message with markdown,
Supporting **bold** and *italics*
and special characters like ', " + æøå`;

/**
 * Raises an alert and leaves the list of boxes as it is, so dismissing does not take a box out of
 * it.
 */
const onDismiss = () => showAlert('Closed');

export function MessageBoxSection() {
  const { t } = useTranslation();
  // Built inside the component because the retry label needs t, which comes from a hook. An
  // onPressConfig carries either an action to call, as for retry, or a url, as in webSite.
  const boxes: MessageInfoBoxProps[] = [
    { type: 'info', message: 'This is a message' },
    { type: 'info', title: 'Title', message: 'This is a message with title' },
    { type: 'warning', title: 'Title', message: 'This is a warning' },
    { type: 'valid', title: 'Title', message: 'This is a success message' },
    {
      type: 'error',
      title: 'Title',
      message: 'This is an error with retry link',
      onPressConfig: { text: t(dictionary.retry), action: presser },
    },
    { type: 'info', title: 'Markdown', message: MARKDOWN, isMarkdown: true },
    { type: 'info', title: 'With dismiss', message: 'This is a message with dismiss button', onDismiss },
    {
      type: 'warning',
      title: 'With dismiss and action',
      message: 'This is a message with dismiss and action',
      onDismiss,
      onPressConfig: { text: 'Do action', action: presser },
    },
    {
      type: 'error',
      title: 'With dismiss and link',
      message: 'This is a message with dismiss and link',
      onDismiss,
      onPressConfig: webSite,
    },
    {
      type: 'valid',
      title: 'Without icon',
      message: 'This is a message without status icon',
      isMarkdown: true,
      noStatusIcon: true,
    },
  ];
  return (
    <Section>
      <HeaderSectionItem text="Message Info Box" />
      {boxes.map((box) => (
        <GenericSectionItem key={box.message}>
          <MessageInfoBox {...box} style={{ flex: 1 }} />
        </GenericSectionItem>
      ))}
    </Section>
  );
}

/**
 * The const assertion keeps type and iconPosition as literals; as plain strings they would not fit
 * the props of the message text.
 */
const lines = [
  { type: 'info', message: 'This is a message text' },
  { type: 'warning', message: 'This is a warning text' },
  { type: 'error', message: 'This is an error text' },
  { type: 'valid', message: 'This is a valid text' },
  { type: 'valid', message: 'This is a text with right sided icon', iconPosition: 'right' },
  { type: 'valid', message: 'This is a valid **markdown** message' },
] as const;

/**
 * Markdown is switched on for all lines, so the plain ones take the same path as the one with
 * asterisks. textColor receives the whole neutral 0 entry, which holds a background and its
 * foregrounds, and not a single colour value.
 */
export function MessageTextSection() {
  const { color } = useThemeContext().theme;
  return (
    <Section>
      <HeaderSectionItem text="Message Info Text" />
      {lines.map((line) => (
        <GenericSectionItem key={line.message}>
          <MessageInfoText {...line} isMarkdown textColor={color.background.neutral[0]} style={{ flex: 1 }} />
        </GenericSectionItem>
      ))}
    </Section>
  );
}
