import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/ui/theme';
import { type Frame, placePopOver } from './placePopOver';

type ViewRef = RefObject<View | null>;

/** Where the bubble goes; nothing until it has been measured. Measures anew when the phone is turned. */
export function usePopOverPlace(anchorRef: ViewRef, onAnchorGone: () => void) {
  const { spacing } = useThemeContext().theme;
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const screenRef = useRef<View>(null);
  const bubbleRef = useRef<View>(null);
  const [place, setPlace] = useState<ReturnType<typeof placePopOver>>();

  const findPlace = useEffectEvent((anchor?: Frame, screen?: Frame, bubble?: Frame) => {
    if (!anchor?.width || !screen || !bubble) return onAnchorGone();
    // Both are measured in the same way, so what the phone counts as the window doesn't matter.
    const anchorOnScreen = { ...anchor, x: anchor.x - screen.x, y: anchor.y - screen.y };
    const room = {
      x: insets.left + spacing.medium,
      y: insets.top + spacing.medium,
      width: screen.width - insets.left - insets.right - 2 * spacing.medium,
      height: screen.height - insets.top - insets.bottom - 2 * spacing.medium,
    };
    setPlace(placePopOver(anchorOnScreen, room, bubble));
  });

  useEffect(() => {
    let isCurrent = true;
    void Promise.all([anchorRef, screenRef, bubbleRef].map(measure)).then((frames) => {
      if (isCurrent) findPlace(...frames);
    });
    return () => {
      isCurrent = false;
    };
  }, [anchorRef, width, height]);

  return { place, screenRef, bubbleRef };
}

const measure = ({ current }: ViewRef) =>
  new Promise<Frame | undefined>((resolve) => {
    if (!current) return resolve(undefined);
    current.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });
