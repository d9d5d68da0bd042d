import { useDeferredValue } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { StyleSheet } from '@/ui/theme';
import { ThemeText } from '../ThemeText';
import { countries } from './countries';
import { GenericClickableSectionItem } from './GenericClickableSectionItem';
import { Section } from './Section';

const firstCountries = countries.slice(0, 10);

/** Countries with their calling codes. Gives back the code, without "+". */
export function CountryCodeList({ onSelect }: { onSelect: (code: string) => void }) {
  const styles = useStyles();
  const focusRef = useFocusOnLoad();
  // The list opens with what is in sight; the other two hundred rows follow.
  const shownCountries = useDeferredValue(countries, firstCountries);
  return (
    <View ref={focusRef}>
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        <Section>
          {shownCountries.map(({ country_code: code, country_name: name }) => (
            <GenericClickableSectionItem
              key={code + name}
              onPress={() => onSelect(code)}
              accessibilityRole="button"
            >
              <View style={styles.country}>
                <ThemeText style={styles.code}>+{code} </ThemeText>
                <ThemeText style={styles.name}>{name}</ThemeText>
              </View>
            </GenericClickableSectionItem>
          ))}
        </Section>
      </ScrollView>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border }) => ({
  list: { maxHeight: 300, borderRadius: border.radius.regular },
  country: { flexDirection: 'row' },
  code: { minWidth: '17%' },
  name: { flex: 1 },
}));
