/*
 * Draws a labelled swatch for each surface in five colour groups of the theme. The samples are a
 * function of the theme, so the groups are walked again with the colours of whichever theme is
 * passed in.
 */
import { View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ContrastColor, StyleSheet, type Theme } from '@/ui/theme';
import type { Story } from '../Story';

const isSurface = (value: object): value is ContrastColor => 'background' in value && 'foreground' in value;

/** "0 active", "error secondary": all surfaces of a group with the names that lead to them. */
function listSurfaces(group: object, path: string[] = []): [string, ContrastColor][] {
  return Object.entries(group).flatMap(([key, value]) => {
    const names = [...path, key];
    // A surface ends the walk, and a nested group carries its path along: { error: { primary:
    // surface } } goes from ['error'] to ['error', 'primary'] and is labelled "error primary".
    // Values must be objects, since `in` throws on a primitive.
    return isSurface(value) ? [[names.join(' '), value]] : listSurfaces(value, names);
  });
}

const drawSurfaces = (group: object) => (
  <View>
    {listSurfaces(group).map(([name, surface]) => (
      <View key={name} style={[styles.surface, { backgroundColor: surface.background }]}>
        <ThemeText color={surface}>{name}</ThemeText>
      </View>
    ))}
  </View>
);

export const colorStory: Story = {
  title: 'Colours',
  samples: ({ color }: Theme) => ({
    Background: drawSurfaces(color.background),
    Status: drawSurfaces(color.status),
    Interactive: drawSurfaces(color.interactive),
    Transport: drawSurfaces(color.transport),
    Zone: drawSurfaces(color.zone),
  }),
};

const styles = StyleSheet.create({ surface: { padding: 8 } });
