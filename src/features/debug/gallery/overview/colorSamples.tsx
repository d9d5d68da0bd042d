/*
 * Paints each colour of the theme as a strip that bears its own name, so that surface and text can
 * be judged together.
 */
import { View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, type Theme } from '@/ui/theme';
import { flattenColorsWithPrefix } from '../storyColors';
import type { SampleGroup } from './SampleGroup';

/**
 * The surface is used twice: its `background` fills the strip, and the whole object goes to
 * `ThemeText` as the colour for the name on it.
 */
const drawSurfaces = (group: object, name: string) => (
  <View>
    {flattenColorsWithPrefix(group, name).map(([surfaceName, surface]) => (
      <View key={surfaceName} style={[styles.surface, { backgroundColor: surface.background }]}>
        <ThemeText color={surface}>{surfaceName}</ThemeText>
      </View>
    ))}
  </View>
);

export const colorSamples: SampleGroup = {
  title: 'Colours',
  // The second argument is the prefix for the names in that group.
  samples: ({ color }: Theme) => ({
    Background: drawSurfaces(color.background, 'background'),
    Status: drawSurfaces(color.status, 'status'),
    Interactive: drawSurfaces(color.interactive, 'interactive'),
    Transport: drawSurfaces(color.transport, 'transport'),
    Zone: drawSurfaces(color.zone, 'zone'),
  }),
};

const styles = StyleSheet.create({ surface: { padding: 8 } });
