import { type PropsWithChildren, type ReactElement, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  View,
} from 'react-native';
import { StyleSheet } from '@/ui/theme';
import { hasNativeDriver } from './nativeDriver';

/** What a list takes over from the page that it scrolls. For `Animated.FlatList`. */
export interface ListScrollProps {
  ListHeaderComponent?: ReactElement;
  refreshControl?: ReactElement<RefreshControlProps>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollEventThrottle?: number;
}

type ParallaxScrollProps = PropsWithChildren<{
  header: ReactElement;
  /** Shows above the header when the page is pulled down. */
  headerColor?: string;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Gets how far the page has scrolled, in points. */
  handleScroll: (offset: number) => void;
  /** A long list in place of the children. */
  renderList?: (scrollProps: ListScrollProps) => ReactElement;
}>;

/** A page whose header scrolls away more slowly than the content under it. */
export function ParallaxScroll({
  header,
  headerColor,
  refreshControl,
  handleScroll,
  renderList,
  children,
}: ParallaxScrollProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const translateY = offset.interpolate({
    inputRange: [0, 1],
    outputRange: [0, 0.4],
    extrapolateLeft: 'clamp',
  });

  const scrollProps = {
    refreshControl,
    scrollEventThrottle: 16,
    onScroll: Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: hasNativeDriver,
      listener: ({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.y),
    }),
  };
  const block = (
    <View>
      <View style={[styles.aboveHeader, { backgroundColor: headerColor }]} />
      <View style={styles.header}>
        <Animated.View style={{ transform: [{ translateY }] }}>{header}</Animated.View>
      </View>
    </View>
  );

  if (renderList) return renderList({ ...scrollProps, ListHeaderComponent: block });
  return (
    <Animated.ScrollView {...scrollProps} keyboardShouldPersistTaps="handled">
      {block}
      {children}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { overflow: 'hidden' },
  aboveHeader: { position: 'absolute', left: 0, right: 0, top: -1000, height: 1000 },
});
