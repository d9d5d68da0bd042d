import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

type HeaderElement = 'container' | 'title' | 'leftButton' | 'rightButton';
export type HeaderLayouts = Partial<Record<HeaderElement, Pick<LayoutRectangle, 'width' | 'height'>>>;

/** Measures a header, to tell whether its buttons have room beside the title. */
export function useHeaderLayouts() {
  const [layouts, setLayouts] = useState<HeaderLayouts>({});
  const setLayoutFor =
    (element: HeaderElement) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setLayouts((held) => ({ ...held, [element]: layout }));
  return { setLayoutFor, doButtonsFit: doButtonsFit(layouts) };
}

/** Whether a centred title has room for the wider button on both sides. */
export function doButtonsFit({ container, title, leftButton, rightButton }: HeaderLayouts) {
  if (!container || !title || !leftButton || !rightButton) return true;
  const widerButton = Math.max(
    ...[leftButton, rightButton].map(({ width, height }) => (height > 0 ? width : 0)),
  );
  return title.width + 2 * widerButton <= container.width - 10;
}
