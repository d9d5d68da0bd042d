/*
 * Draws a scrolling list of countries and hands the calling code of the pressed one to `onSelect`.
 * The first drawing holds at most ten rows, from the chosen country on, and a deferred one brings
 * the full list. Both effects rely on `firstRef` marking the chosen row in either list: one gives
 * it focus on mount, the other scrolls to it.
 */
import { useDeferredValue, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { StyleSheet } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { ThemeText } from '../ThemeText';
import { countries } from './countries';
import { GenericClickableSectionItem } from './GenericClickableSectionItem';
import { Section } from './Section';

interface CountryCodeListProps {
  chosenCode?: string;
  onSelect: (code: string) => void;
}

/** Of the longest code, at the normal text size. */
const CODE_WIDTH = 54;

/** Countries with their calling codes, without "+". It opens at the chosen one. */
export function CountryCodeList({ chosenCode, onSelect }: CountryCodeListProps) {
  const styles = useStyles();
  const codeWidth = CODE_WIDTH * useFontScale();
  const listRef = useRef<ScrollView>(null);
  const rowsRef = useRef<View>(null);
  const firstRef = useRef<View>(null);
  // `findIndex` gives -1 for a missing or unknown code, which `Math.max` turns into 0, the top of
  // the list. When countries share a code, the first of them counts as chosen.
  const start = Math.max(
    countries.findIndex(({ country_code: code }) => code === chosenCode),
    0,
  );
  // The list opens with what is in sight; the other two hundred rows follow.
  const shownCountries = useDeferredValue(countries, countries.slice(start, start + 10));

  useEffect(() => giveFocus(firstRef), []);
  // A country at index 150 is the top row of the short list but has 150 rows above it in the full
  // one. Measuring again after the swap keeps it in sight.
  useEffect(() => {
    if (!rowsRef.current) return;
    firstRef.current?.measureLayout(rowsRef.current, (_x, y) =>
      listRef.current?.scrollTo({ y, animated: false }),
    );
  }, [shownCountries]);

  return (
    <View>
      <ScrollView ref={listRef} style={styles.list} keyboardShouldPersistTaps="handled">
        <Section ref={rowsRef}>
          {shownCountries.map((country) => {
            // Countries can share a calling code, so the key needs the name too. The ref goes by
            // the country itself, since its index differs between the two lists.
            const { country_code: code, country_name: name } = country;
            return (
              <GenericClickableSectionItem
                key={code + name}
                ref={country === countries[start] ? firstRef : undefined}
                onPress={() => onSelect(code)}
                accessibilityRole="button"
              >
                <View style={styles.country}>
                  <ThemeText style={{ minWidth: codeWidth }}>+{code} </ThemeText>
                  <ThemeText style={styles.name}>{name}</ThemeText>
                </View>
              </GenericClickableSectionItem>
            );
          })}
        </Section>
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border }) => ({
  list: { maxHeight: 300, borderRadius: border.radius.regular },
  country: { flexDirection: 'row' },
  name: { flex: 1 },
}));
