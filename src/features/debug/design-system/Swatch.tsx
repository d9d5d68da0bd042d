import { View } from 'react-native';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';

export interface SwatchProps {
  color: { background: string; foreground: { primary: string } };
  name: string;
}

/** A colour, what is written on it, and the values of both. */
export function Swatch({ color: { background, foreground }, name }: SwatchProps) {
  const { spacing } = useThemeContext().theme;
  return (
    <View style={{ padding: spacing.medium, backgroundColor: background }}>
      <ThemeText color={foreground.primary}>{`${name} ${foreground.primary} / ${background}`}</ThemeText>
    </View>
  );
}
