/*
 * Shows the theme's text styles and the message rows. The first section follows textNames, so a
 * style added to the theme is listed without a change here. The second is written out by hand, one
 * row for each message type, varying title, link and action.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { textNames } from '@/ui/theme';
import { presser } from './presser';
import { webSite } from './webSite';

/**
 * Each name is at once the key, the typography and the text drawn, so a line shows its style and
 * says which one it is.
 */
export const TextTypeSection = () => (
  <Section>
    <HeaderSectionItem text="Texts" />
    <GenericSectionItem>
      <View style={{ flex: 1 }}>
        {textNames.map((name) => (
          <ThemeText key={name} typography={name}>
            {name}
          </ThemeText>
        ))}
      </View>
    </GenericSectionItem>
  </Section>
);

export function MessageRowSection() {
  // Only the retry label is translated; the other texts are fixed English. That row passes a text
  // with an action to call, whereas the warning row passes webSite, a text with a url.
  const { t } = useTranslation();
  return (
    <Section>
      <HeaderSectionItem text="Message section items" />
      <MessageSectionItem
        messageType="info"
        title="Information message!"
        message="An information message with title"
      />
      <MessageSectionItem messageType="valid" message="A success message without title" />
      <MessageSectionItem
        messageType="warning"
        title="Warning message!"
        message="A warning message with title link"
        onPressConfig={webSite}
      />
      <MessageSectionItem
        messageType="error"
        message="An error message without title and with action"
        onPressConfig={{ text: t(dictionary.retry), action: presser }}
      />
    </Section>
  );
}
