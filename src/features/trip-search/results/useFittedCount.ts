import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

/**
 * How many of the boxes in a row fit beside each other: it takes them away one by one, from the end, until the
 * row is narrower than its room. One always stays.
 */
export function useFittedCount(total: number) {
  const [count, setCount] = useState(total);
  const [room, setRoom] = useState(0);
  const [isFitted, setIsFitted] = useState(false);
  const rowRef = useRef<View>(null);

  // After each render, since the row may hold other texts than before.
  useEffect(() => {
    if (!room) return;
    rowRef.current?.measure((_x, _y, width) => {
      if (width >= room && count > 1) setCount(count - 1);
      else setIsFitted(true);
    });
  });

  return {
    count,
    isFitted,
    rowRef,
    onRoomLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
}
