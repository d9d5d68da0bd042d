/*
 * A scrolling column whose middle row is the choice. Each scroll event stores the offset in spunTo
 * and restarts a short timer; when it runs out, rest aligns the nearest row and calls onSelect if
 * the choice is new. A selectedIndex changed from outside scrolls the list the same way, but ends
 * on the row already selected and so reports no choice. Only rows near the current one are drawn,
 * with padding in place of the others.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { adjustableProps } from '@/platform/adjustableProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';

const ROW_HEIGHT = 36;
const ROWS_BESIDE_CHOICE = 2;
/**
 * How long the offset must stay unchanged before the wheel counts as standing still.
 */
const REST_MS = 150;
/** Rows are drawn by so many at a time: those around the choice, and this many beside them. */
const ROWS_PER_BATCH = 12;

interface WheelProps {
  label: string;
  count: number;
  /** Of the value at a place from the top. */
  getText: (index: number) => string;
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** Gets 1 when the wheel begins to turn and -1 when it stands still again. */
  onSpin: (change: 1 | -1) => void;
}

/** Values that turn past a band: the one in it is chosen once the wheel stands still. */
export function Wheel({ label, count, getText, selectedIndex, onSelect, onSpin }: WheelProps) {
  const styles = useStyles();
  // Grows with large text but never shrinks below 36: scale 1.5 gives 54, scale 0.8 still 36.
  const rowHeight = ROW_HEIGHT * Math.max(useFontScale(), 1);
  const list = useRef<ScrollView>(null);
  // A ref beside the state, so that turnTo can read the latest position without waiting for a
  // render.
  const offset = useRef(0);
  const [firstOffset] = useState({ x: 0, y: selectedIndex * rowHeight });
  const [spunTo, setSpunTo] = useState<number>();
  const isSpinning = spunTo !== undefined;

  const nearestIndex = isSpinning ? Math.round(spunTo / rowHeight) : selectedIndex;
  // Index 30 of 60 is in batch 2, so rows 12 to 47 are drawn. At 36 a row, the padding is 504
  // above and 504 below; the content stays 64 rows high, and a row's offset is its index times
  // rowHeight whichever rows are drawn.
  const batch = Math.floor(nearestIndex / ROWS_PER_BATCH);
  const firstDrawn = Math.max((batch - 1) * ROWS_PER_BATCH, 0);
  const endDrawn = Math.min((batch + 2) * ROWS_PER_BATCH, count);
  const drawnIndices = Array.from({ length: endDrawn - firstDrawn }, (_, index) => firstDrawn + index);

  const clamp = (index: number) => Math.min(Math.max(index, 0), count - 1);
  const turnTo = (index: number, animated = true) => {
    const y = index * rowHeight;
    // Within one unit counts as in place. Otherwise rest would scroll again over rounding
    // differences, and each scroll starts a new spin.
    if (Math.abs(offset.current - y) > 1) list.current?.scrollTo({ y, animated });
  };

  // Runs before the first paint and without animation, so the wheel doesn't visibly roll to its
  // starting value.
  const begin = useEffectEvent(() => turnTo(selectedIndex, false));
  useLayoutEffect(() => begin(), []);

  // Also follows rowHeight, as a new text size moves the offset of the selected row.
  const follow = useEffectEvent(() => turnTo(selectedIndex));
  useEffect(() => follow(), [selectedIndex, rowHeight]);

  // A list pulled past its end can give an offset outside the rows: -40 at 36 a row rounds to -1,
  // which clamp makes 0.
  const rest = useEffectEvent((y: number) => {
    const index = clamp(Math.round(y / rowHeight));
    setSpunTo(undefined);
    turnTo(index);
    if (index !== selectedIndex) onSelect(index);
  });
  useEffect(() => {
    if (spunTo === undefined) return;
    const timer = setTimeout(() => rest(spunTo), REST_MS);
    return () => clearTimeout(timer);
  }, [spunTo]);

  const report = useEffectEvent(onSpin);
  // The cleanup also runs if the wheel is removed while turning, so each 1 is followed by a -1 and
  // the parent's count returns to zero.
  useEffect(() => {
    if (!isSpinning) return;
    report(1);
    return () => report(-1);
  }, [isSpinning]);

  return (
    <View
      style={{ height: rowHeight * (2 * ROWS_BESIDE_CHOICE + 1) }}
      {...adjustableProps({
        label,
        value: { text: getText(selectedIndex), now: selectedIndex },
        // Screen reader steps choose at once, without a spin, and stop at the first and last
        // value.
        onStep: (step) => onSelect(clamp(selectedIndex + step)),
      })}
    >
      <ScrollView
        ref={list}
        {...screenReaderHidden}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        contentOffset={firstOffset}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          setSpunTo(offset.current);
        }}
        contentContainerStyle={{
          paddingTop: rowHeight * (ROWS_BESIDE_CHOICE + firstDrawn),
          paddingBottom: rowHeight * (ROWS_BESIDE_CHOICE + count - endDrawn),
        }}
      >
        {drawnIndices.map((index) => (
          <ThemeText
            key={index}
            onPress={() => turnTo(index)}
            numberOfLines={1}
            style={[styles.value, { height: rowHeight }]}
          >
            {getText(index)}
          </ThemeText>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(() => ({
  value: { textAlign: 'center', lineHeight: ROW_HEIGHT },
}));
