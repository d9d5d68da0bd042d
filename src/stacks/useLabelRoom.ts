import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A single line fits although its tab is this much higher than the row that the bar asks for. */
const OVERLAP = 5;

/** How much the tab bar must grow for labels that take two lines: on small phones, and in large letters. */
export function useLabelRoom() {
  const [heights, setHeights] = useState<Record<string, number>>({});
  const known = Object.values(heights);
  // The map's label is short enough to always stand on one line.
  const furtherLines = known.length > 0 ? Math.max(...known) - Math.min(...known) : 0;
  return {
    labelRoom: furtherLines > 0 ? furtherLines + OVERLAP : 0,
    followLabel:
      (tab: string) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setHeights((held) => ({ ...held, [tab]: nativeEvent.layout.height })),
  };
}
