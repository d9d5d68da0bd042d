import { View } from 'react-native';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { useControlPositionsStyle } from './useControlPositionsStyle';

interface Props {
  text: string;
  icon: Drawing;
  onPress: () => void;
}

/** Floats at the bottom of the map, and over an open sheet at the side, away from the chosen pin. */
export function CentredMapButton({ text, icon, onPress }: Props) {
  const styles = useStyles();
  const { theme } = useThemeContext();
  const { bottom } = useControlPositionsStyle().mapButtonsContainer;
  const isSheetOpen = useBottomSheetContext().height > 0;
  return (
    <View
      style={[styles.row, { bottom, alignItems: isSheetOpen ? 'flex-start' : 'center' }]}
      pointerEvents="box-none"
    >
      <Button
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
  row: { position: 'absolute', left: spacing.medium, right: spacing.medium, marginBottom: spacing.small },
}));
