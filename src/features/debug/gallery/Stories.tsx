/*
 * Draws one scrolling page from a fixed list: a big title for each entry, and under it the samples
 * with their names in small type. The samples come from a function that is given the current
 * theme, so they are made anew at each render and follow a change of theme.
 */
import { ScrollView, View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { buttonStory } from './stories/buttonStory';
import { choiceStory } from './stories/choiceStory';
import { colorStory } from './stories/colorStory';
import { headerStory } from './stories/headerStory';
import { iconStory } from './stories/iconStory';
import { inputStory } from './stories/inputStory';
import { messageStory } from './stories/messageStory';
import { overlayStory } from './stories/overlayStory';
import { rowStory } from './stories/rowStory';
import { screenStory } from './stories/screenStory';
import { textStory } from './stories/textStory';
import { transportStory } from './stories/transportStory';
import type { Story } from './Story';

/**
 * The page follows this order. The titles serve as keys, so two entries must not share one.
 */
const stories: Story[] = [
  textStory,
  colorStory,
  iconStory,
  transportStory,
  buttonStory,
  rowStory,
  choiceStory,
  inputStory,
  messageStory,
  headerStory,
  overlayStory,
  screenStory,
];

/**
 * Calls `samples` as a plain function while it renders, and draws what it returns in the order of
 * its keys.
 */
export function Stories() {
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {stories.map(({ title, samples }) => (
        <View key={title} style={styles.story}>
          <ThemeText typography="heading--big" accessibilityRole="header">
            {title}
          </ThemeText>
          {Object.entries(samples(theme)).map(([name, sample]) => (
            <View key={name} style={styles.sample}>
              <ThemeText typography="body__secondary" color="secondary">
                {name}
              </ThemeText>
              {sample}
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The space between two stories is twice that between the samples of one, which keeps each title
 * near what it describes.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { backgroundColor: color.background.neutral[1].background },
  content: { gap: 2 * spacing.xLarge, paddingHorizontal: spacing.medium, paddingVertical: spacing.xLarge },
  story: { gap: spacing.xLarge },
  sample: { gap: spacing.small },
}));
