import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { type InteractiveColor, StyleSheet, useThemeContext } from '@/ui/theme';
import { getRadioA11y } from './getRadioA11y';
import { PressableOpacity } from './PressableOpacity';
import { RadioIcon } from './RadioIcon';
import { ThemeText } from './ThemeText';

interface RadioBoxProps {
  title: string;
  description: string;
  icon: ReactElement;
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  type?: 'compact' | 'standard' | 'spacious';
  a11yLabel: string;
  a11yHint?: string;
  interactiveColor?: InteractiveColor;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One choice as a large tile with a picture. Two or more stand side by side. */
export function RadioBox({
  title,
  description,
  icon,
  selected,
  onPress,
  disabled = false,
  type = 'standard',
  a11yLabel,
  a11yHint,
  interactiveColor,
  style,
  testID = '',
}: RadioBoxProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const space = theme.spacing[({ compact: 'small', standard: 'medium', spacious: 'xLarge' } as const)[type]];
  const color = (interactiveColor ?? theme.color.interactive[2])[selected ? 'active' : 'default'];
  const part = [styles.part, { marginBottom: space }];

  return (
    <PressableOpacity
      {...getRadioA11y(a11yLabel, selected, t, disabled, a11yHint)}
      onPress={onPress}
      disabled={disabled}
      style={[styles.tile, { padding: space, backgroundColor: color.background }, style]}
      testID={testID}
    >
      <View style={part}>
        <ThemeText typography="heading__title" color={color} style={styles.text}>
          {title}
        </ThemeText>
      </View>
      <View style={part}>{icon}</View>
      <View style={[part, styles.description]}>
        <ThemeText typography="body__secondary" color={color} accessible={false} style={styles.text}>
          {description}
        </ThemeText>
      </View>
      <View style={styles.part} testID={testID + (selected ? 'RadioChecked' : 'RadioNotChecked')}>
        <RadioIcon checked={selected} color={color.foreground.primary} />
      </View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border }) => ({
  tile: { flex: 1, borderRadius: border.radius.regular },
  part: { alignItems: 'center' },
  // Tiles with longer and shorter texts have their marks in one line.
  description: { flexGrow: 1 },
  text: { textAlign: 'center' },
}));
