import { View } from 'react-native';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { useControlPositionsStyle } from './useControlPositionsStyle';

interface Props {
  text: string;
  icon: Drawing;
  onPress: () => void;
}

/** Floats at the bottom of the map. */
export function CentredMapButton({ text, icon, onPress }: Props) {
  const styles = useStyles();
  const { theme } = useThemeContext();
  const { bottom } = useControlPositionsStyle().mapButtonsContainer;
  return (
    <View style={[styles.row, { bottom }]} pointerEvents="box-none">
      <Button
        type="small"
        text={text}
        rightIcon={{ svg: icon }}
        interactiveColor={theme.color.interactive[2]}
        hasShadow
        onPress={onPress}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', marginBottom: spacing.small },
}));
