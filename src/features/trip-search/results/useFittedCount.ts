import { useLayoutEffect, useRef, useState } from 'react';
import type { HostInstance, LayoutChangeEvent, View } from 'react-native';

/**
 * How many of the boxes in a row fit beside each other: it takes them away one by one, from the end, until the
 * row is narrower than its room. One always stays. All of it happens before anything is painted.
 */
export function useFittedCount(boxes: readonly unknown[]) {
  const [count, setCount] = useState(boxes.length);
  const [lastRoom, setLastRoom] = useState(0);
  const knownRoom = useRef(0);
  const roomRef = useRef<View>(null);
  const rowRef = useRef<View>(null);

  useLayoutEffect(() => {
    knownRoom.current = getWidth(roomRef);
    if (knownRoom.current && getWidth(rowRef) >= knownRoom.current) setCount(Math.max(count - 1, 1));
  }, [boxes, count, lastRoom]);

  return {
    count: Math.min(count, boxes.length),
    roomRef,
    rowRef,
    /** The phone was turned, or the page was drawn out of sight. */
    onRoomLayout({ nativeEvent }: LayoutChangeEvent) {
      const room = Math.round(nativeEvent.layout.width);
      if (room !== knownRoom.current) setLastRoom(room);
    },
  };
}

/** Known as soon as React has changed the tree, in the browser and on the phone. The type of a view leaves it out. */
const getWidth = ({ current }: { current: View | null }) =>
  (current as HostInstance | null)?.offsetWidth ?? 0;
