import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { adjustableProps } from '@/platform/adjustableProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';

const ROW_HEIGHT = 36;
const ROWS_BESIDE_CHOICE = 2;
const REST_MS = 150;

interface WheelProps {
  label: string;
  /** From top to bottom. */
  values: string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** Gets 1 when the wheel begins to turn and -1 when it stands still again. */
  onSpin: (change: 1 | -1) => void;
}

/** Values that turn past a band: the one in it is chosen once the wheel stands still. */
export function Wheel({ label, values, selectedIndex, onSelect, onSpin }: WheelProps) {
  const styles = useStyles();
  const rowHeight = ROW_HEIGHT * Math.max(useFontScale(), 1);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [spunTo, setSpunTo] = useState<number>();
  const isSpinning = spunTo !== undefined;

  const turnTo = (index: number, animated = true) => {
    const y = index * rowHeight;
    if (Math.abs(offset.current - y) > 1) list.current?.scrollTo({ y, animated });
  };

  const begin = useEffectEvent(() => turnTo(selectedIndex, false));
  useLayoutEffect(() => begin(), []);

  const follow = useEffectEvent(() => turnTo(selectedIndex));
  useEffect(() => follow(), [selectedIndex, rowHeight]);

  const rest = useEffectEvent((y: number) => {
    const index = Math.min(Math.max(Math.round(y / rowHeight), 0), values.length - 1);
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
        value: { text: values[selectedIndex] ?? '', now: selectedIndex },
        onStep: (step) => values[selectedIndex + step] !== undefined && onSelect(selectedIndex + step),
      })}
    >
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        contentOffset={{ x: 0, y: selectedIndex * rowHeight }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          setSpunTo(offset.current);
        }}
        contentContainerStyle={{ paddingVertical: rowHeight * ROWS_BESIDE_CHOICE }}
      >
        {values.map((value, index) => (
          <ThemeText
            key={value}
            typography={index === selectedIndex ? 'body__primary--bold' : 'body__primary'}
            color={index === selectedIndex ? 'primary' : 'secondary'}
            onPress={() => turnTo(index)}
            numberOfLines={1}
            style={[styles.value, { height: rowHeight }]}
          >
            {value}
          </ThemeText>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(() => ({
  value: { textAlign: 'center', lineHeight: ROW_HEIGHT },
}));
