import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

type HeaderElement = 'container' | 'title' | 'leftButton' | 'rightButton';
export type HeaderLayouts = Partial<Record<HeaderElement, Pick<LayoutRectangle, 'width' | 'height'>>>;

/** Measures a header, and moves its buttons below a title that leaves them no room. */
export function useHeaderLayouts() {
  const [layouts, setLayouts] = useState<HeaderLayouts>({});
  const setLayoutFor =
    (element: HeaderElement) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setLayouts((held) => ({ ...held, [element]: layout }));

  const { container, leftButton, rightButton } = layouts;
  const titleHeight = container?.height ?? 0;
  if (doButtonsFit(layouts)) {
    return { setLayoutFor, buttonsHeight: titleHeight, buttonsTopOffset: 0, heightBelowTitle: 0 };
  }
  const buttonsHeight = Math.max(leftButton?.height ?? 0, rightButton?.height ?? 0);
  return { setLayoutFor, buttonsHeight, buttonsTopOffset: titleHeight, heightBelowTitle: buttonsHeight };
}

/** Whether a centred title has room for the wider button on both sides. */
export function doButtonsFit({ container, title, leftButton, rightButton }: HeaderLayouts) {
  if (!container || !title || !leftButton || !rightButton) return true;
  const widerButton = Math.max(
    ...[leftButton, rightButton].map(({ width, height }) => (height > 0 ? width : 0)),
  );
  return title.width + 2 * widerButton <= container.width - 10;
}
