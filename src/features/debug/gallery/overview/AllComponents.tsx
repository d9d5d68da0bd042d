/*
 * Puts the samples of every group listed here on one scrolling page, under the title of their
 * group. Each group is a function of the theme, so this component reads the theme once and hands
 * it to all of them. A sample can be any node, also an array, as it is placed in its frame
 * unchanged.
 */
import { ScrollView, View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { buttonSamples } from './buttonSamples';
import { choiceSamples } from './choiceSamples';
import { colorSamples } from './colorSamples';
import { headerSamples } from './headerSamples';
import { iconSamples } from './iconSamples';
import { inputSamples } from './inputSamples';
import { messageSamples } from './messageSamples';
import { overlaySamples } from './overlaySamples';
import { rowSamples } from './rowSamples';
import type { SampleGroup } from './SampleGroup';
import { screenSamples } from './screenSamples';
import { textSamples } from './textSamples';
import { transportSamples } from './transportSamples';

/**
 * Sets the order on the page. Titles are the keys, so they must differ.
 */
const groups: SampleGroup[] = [
  textSamples,
  colorSamples,
  iconSamples,
  transportSamples,
  buttonSamples,
  rowSamples,
  choiceSamples,
  inputSamples,
  messageSamples,
  headerSamples,
  overlaySamples,
  screenSamples,
];

/** All components of the app in one long page. */
export function AllComponents() {
  // `samples` is called as a plain function and not mounted as a component, so a sample that has
  // to remember something keeps it in a component of its own, such as `Chooser`.
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {groups.map(({ title, samples }) => (
        <View key={title} style={styles.group}>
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
 * Groups stand twice as far apart as the samples within them.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { backgroundColor: color.background.neutral[1].background },
  content: { gap: 2 * spacing.xLarge, paddingHorizontal: spacing.medium, paddingVertical: spacing.xLarge },
  group: { gap: spacing.xLarge },
  sample: { gap: spacing.small },
}));
