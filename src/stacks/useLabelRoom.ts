import { useRef, useState } from 'react';
import type { LayoutChangeEvent, Text } from 'react-native';

/** A single line fits although its tab is this much higher than the row that the bar asks for. */
const OVERLAP = 5;

/** How much the tab bar must grow for labels that take two lines: on small phones, and in large letters. */
export function useLabelRoom() {
  const heights = useRef<Record<string, number>>({});
  const [furtherLines, setFurtherLines] = useState(0);

  function setHeight(tab: string, height: number) {
    heights.current[tab] = Math.round(height);
    const known = Object.values(heights.current);
    // The map's label is short enough to always stand on one line.
    setFurtherLines(Math.max(...known) - Math.min(...known));
  }

  return {
    labelRoom: furtherLines > 0 ? furtherLines + OVERLAP : 0,
    /** Properties of a tab's label. */
    followLabel: (tab: string) => ({
      // Its layout is told only after the first draw: the bar would jump.
      ref: (label: Text | null) => void (label && setHeight(tab, label.offsetHeight)),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(tab, nativeEvent.layout.height),
    }),
  };
}
