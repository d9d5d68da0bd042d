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
  return { setLayoutFor, ...placeTitle(layouts) };
}

/** Between the title and each button: closer together they read as one phrase. */
const GAP = 16;

/** Whether the buttons have room beside the title, and how far it leaves the middle for them. */
export function placeTitle({ container, title, leftButton, rightButton }: HeaderLayouts) {
  if (!container || !title || !leftButton || !rightButton) return { doButtonsFit: true, titleShift: 0 };
  const left = getSpace(leftButton);
  const right = getSpace(rightButton);
  const room = container.width - title.width;
  if (left + right > room) return { doButtonsFit: false, titleShift: 0 };
  return { doButtonsFit: true, titleShift: Math.max(left - room / 2, 0) - Math.max(right - room / 2, 0) };
}

const getSpace = ({ width, height }: Pick<LayoutRectangle, 'width' | 'height'>) =>
  width && height ? width + GAP : 0;
