import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

export interface SlidingProps {
  /** How far it goes in a second. Then it starts over. */
  distance: number;
  /** Otherwise it stays where it is. */
  isMoving: boolean;
}

/** Slides its content to the left without end, however busy the app is. */
export function Sliding({ distance, isMoving, children }: PropsWithChildren<SlidingProps>) {
  const [offset] = useState(() => new Animated.Value(distance));
  useEffect(() => {
    if (!isMoving) return;
    offset.setValue(distance);
    const slide = Animated.loop(
      Animated.timing(offset, { toValue: 0, duration: 1000, easing: Easing.linear, useNativeDriver: true }),
    );
    slide.start();
    return () => slide.stop();
  }, [offset, distance, isMoving]);
  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>;
}
