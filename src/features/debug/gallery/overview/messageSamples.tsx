/*
 * Builds the gallery's group of messages, in boxes, as plain text and as small labels. The table
 * of texts also decides which message types are drawn: its keys are walked for each sample that
 * covers the types, and the key picks the text where the sample has none of its own. The samples
 * function gets the theme's colours from its caller and uses them for the bordered boxes.
 */
import { View } from 'react-native';
import { BorderedInfoBox } from '@/ui/components/BorderedInfoBox';
import { LabelInfo } from '@/ui/components/LabelInfo';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { StyleSheet } from '@/ui/theme';
import type { SampleGroup } from './SampleGroup';

const noop = () => undefined;

const messages = {
  info: 'New timetables from Monday.',
  valid: 'The ticket is paid.',
  warning: 'The stop has moved to the other side of the road.',
  error: 'The ferry to Ytterøyna is cancelled.',
};
/**
 * Object.keys is typed as string[], so the cast is needed for messages[type] to compile. The order
 * is that of the table: info, valid, warning, error.
 */
const types = Object.keys(messages) as (keyof typeof messages)[];

export const messageSamples: SampleGroup = {
  title: 'Messages',
  // The styles are declared further down, which works because they are read when this function is
  // called and not while the module loads.
  samples: ({ color }) => ({
    MessageInfoBox: types.map((type) => <MessageInfoBox key={type} type={type} message={messages[type]} />),
    'With a title, a link and a close button': types.map((type) => (
      <MessageInfoBox
        key={type}
        type={type}
        title="Storm on the coast"
        message="Buses **may** be late. See _live times_."
        isMarkdown
        onPressConfig={{ text: 'Read more', action: noop }}
        onDismiss={noop}
      />
    )),
    'Without an icon': <MessageInfoBox type="info" message={messages.info} noStatusIcon />,
    MessageInfoText: types.map((type) => <MessageInfoText key={type} type={type} message={messages[type]} />),
    'With the icon at the end': (
      <MessageInfoText type="warning" message={messages.warning} iconPosition="right" />
    ),
    BorderedInfoBox: (
      <>
        <BorderedInfoBox type="small" backgroundColor={color.background.neutral[1]} text="Zone A" />
        <BorderedInfoBox
          type="large"
          backgroundColor={color.background.neutral[1]}
          text="The price may change when a controller finds no valid ticket."
        />
      </>
    ),
    LabelInfo: (
      <View style={styles.row}>
        <LabelInfo label="new" />
        <LabelInfo label="beta" />
      </View>
    ),
  }),
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
