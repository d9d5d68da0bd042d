import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SlidingProps } from './Sliding';

/** The browser moves it by itself, as far as it is wide. */
export const Sliding = ({ distance, isMoving, children }: PropsWithChildren<SlidingProps>) => (
  <View style={[styles.sliding, { width: distance }, !isMoving && styles.paused]}>{children}</View>
);

const styles = StyleSheet.create({
  sliding: {
    animationKeyframes: [{ from: { transform: 'translateX(100%)' }, to: { transform: 'none' } }],
    animationDuration: '1s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
  paused: { animationPlayState: 'paused' } as ViewStyle,
});
