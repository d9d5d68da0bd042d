/*
 * Shows the title of one preference and its options as segments of which one is active. It keeps
 * no state: a press hands a changed copy to `onPreferenceChange`, and the new choice shows once
 * the parent passes that copy back in.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { SelectedPreference } from './filtersSelection';

interface TravelSearchPreferenceProps {
  preference: SelectedPreference;
  onPreferenceChange: (preference: SelectedPreference) => void;
  style?: StyleProp<ViewStyle>;
}

/** One way in which travellers differ, such as how fast they walk. */
export function TravelSearchPreference({
  preference,
  onPreferenceChange,
  style,
}: TravelSearchPreferenceProps) {
  const { language } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  // The active segment is found by id. With the options slow, normal and fast and `normal`
  // selected the index is 1; an id that is not among the options gives -1, which matches no
  // segment.
  return (
    <View style={[styles.preference, style]}>
      <ThemeText typography="body__primary--bold" {...accessibilityProps({ role: 'header' })}>
        {getTextForLanguage(preference.title, language)}
      </ThemeText>
      <RadioSegments
        color={theme.color.interactive[2]}
        activeIndex={preference.options.findIndex(({ id }) => id === preference.selectedOption)}
        options={preference.options.map(({ id, text }) => ({
          text: getTextForLanguage(text, language) ?? '',
          // The copy keeps `type`, by which the parent finds the entry to replace, and the texts
          // and options that are stored with the choice.
          onPress: () => onPreferenceChange({ ...preference, selectedOption: id }),
        }))}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ preference: { gap: spacing.small } }));
