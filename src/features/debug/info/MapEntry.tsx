/*
 * Renders any value as a tree of names and values. MapValue prints a single value itself and gives
 * each field of an object to MapEntry, which in turn draws the field's value with MapValue, so the
 * two recurse until no objects are left. Each entry holds its own open or folded state. Nested
 * objects start open, so the data must not contain cycles.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ExpandLess, ExpandMore } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { setClipboard } from './setClipboard';

/** A longer text shows only when it is asked for. */
const MAX_SHOWN_LENGTH = 300;

/**
 * The null check is needed because typeof null is 'object' too. Arrays count as records.
 */
const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

interface MapEntryProps {
  title: string;
  value: unknown;
}

/** A value with its name. What it consists of stands under it. */
export function MapEntry({ title, value }: MapEntryProps) {
  const styles = useStyles();
  const isLong = typeof value === 'string' && value.length > MAX_SHOWN_LENGTH;
  // Only the first value decides: a text of 300 characters starts open, one of 301 starts folded,
  // and an object starts open because it is never long. A later value under the same key keeps the
  // state.
  const [isShown, setIsShown] = useState(!isLong);
  const toggle = {
    onPress: () => setIsShown(!isShown),
    accessibilityRole: 'button' as const,
    accessibilityState: { expanded: isShown },
    style: styles.toggle,
  };
  const icon = <ThemeIcon svg={isShown ? ExpandLess : ExpandMore} />;

  if (isRecord(value)) {
    return (
      <View style={styles.record}>
        <PressableOpacity {...toggle}>
          <ThemeText typography="heading__title" color="secondary">
            {title}
          </ThemeText>
          {icon}
        </PressableOpacity>
        {isShown ? <MapValue value={value} /> : null}
      </View>
    );
  }
  const name = (
    <ThemeText typography="body__primary--bold" style={styles.text}>
      {`${title}: `}
    </ThemeText>
  );
  return (
    <View style={styles.line} testID={title === 'user_id' ? 'userId' : ''}>
      {isLong ? (
        <PressableOpacity {...toggle}>
          {name}
          {icon}
        </PressableOpacity>
      ) : (
        name
      )}
      {isShown ? <MapValue value={value} /> : null}
    </View>
  );
}

/** A press copies a single value. */
export function MapValue({ value }: { value: unknown }) {
  const styles = useStyles();
  if (value === undefined || value === null) return <ThemeText>{String(value)}</ThemeText>;
  if (!isRecord(value)) {
    // An empty string has nothing to copy and gets no press handler. Zero and false do get one,
    // since the test is on their texts "0" and "false".
    const text = String(value);
    return (
      <ThemeText
        onPress={text ? () => void setClipboard(text) : undefined}
        style={styles.text}
        testID={typeof value === 'string' ? 'debugValue' : undefined}
      >
        {text}
      </ThemeText>
    );
  }
  // Array items are named by index, so ['a'] gives an entry "0". An object without enumerable
  // fields of its own, such as a Date, is shown as empty.
  const fields = Object.entries(value);
  if (fields.length === 0) return <ThemeText color="secondary">Empty object</ThemeText>;
  return (
    <View>
      {fields.map(([name, field]) => (
        <MapEntry key={name} title={name} value={field} />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  record: {
    marginVertical: spacing.medium,
    paddingLeft: spacing.xSmall,
    borderLeftWidth: border.width.slim,
    borderLeftColor: color.foreground.dynamic.secondary,
  },
  toggle: { flexDirection: 'row', alignItems: 'center' },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  // Long keys and ids have no place to break at.
  text: { maxWidth: '100%' },
}));
