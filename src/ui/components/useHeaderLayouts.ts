import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, View } from 'react-native';

type HeaderElement = 'container' | 'title' | 'leftButton' | 'rightButton';
export type HeaderLayouts = Partial<Record<HeaderElement, Pick<LayoutRectangle, 'width' | 'height'>>>;

/** Measures a header, to tell whether its buttons have room beside the title. */
export function useHeaderLayouts() {
  const [layouts, setLayouts] = useState<HeaderLayouts>({});
  const views = useRef<Partial<Record<HeaderElement, View | null>>>({});

  // Before the first draw: the events come after it, and the screen would jump.
  useLayoutEffect(() => {
    const measured = Object.entries(views.current).map(([element, view]) => [
      element,
      view?.getBoundingClientRect(),
    ]);
    setLayouts(Object.fromEntries(measured));
  }, []);

  const measure = (element: HeaderElement) => ({
    ref: (view: View | null) => void (views.current[element] = view),
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setLayouts((held) => ({ ...held, [element]: layout })),
  });
  return { measure, doButtonsFit: doButtonsFit(layouts) };
}

/** Whether a centred title has room for the wider button on both sides. */
export function doButtonsFit({ container, title, leftButton, rightButton }: HeaderLayouts) {
  if (!container?.width || !title || !leftButton || !rightButton) return true;
  const widerButton = Math.max(
    ...[leftButton, rightButton].map(({ width, height }) => (height > 0 ? width : 0)),
  );
  return title.width + 2 * widerButton <= container.width - 10;
}
