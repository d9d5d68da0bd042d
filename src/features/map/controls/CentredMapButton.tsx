import type { Ref } from 'react';
import { View } from 'react-native';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { useFontScale, useHasLargeText } from '@/ui/theme/useFontScale';
import { useControlPositionsStyle } from './useControlPositionsStyle';

interface Props {
  text: string;
  icon: Drawing;
  onPress: () => void;
  ref?: Ref<View>;
}

/**
 * Floats at the bottom of the map. Over an open sheet it stands at the side, away from the chosen pin, and so do
 * large letters, which would reach the button for the position.
 */
export function CentredMapButton({ text, icon, onPress, ref }: Props) {
  const styles = useStyles();
  const { theme } = useThemeContext();
  const { bottom } = useControlPositionsStyle().mapButtonsContainer;
  const fontScale = useFontScale();
  const hasLargeText = useHasLargeText();
  const isAtSide = useBottomSheetContext().height > 0 || hasLargeText;
  const positionButtonWidth = theme.icon.size.normal * fontScale + 2 * theme.spacing.medium;
  return (
    <View
      style={[styles.row, { bottom }, isAtSide && [styles.atSide, { paddingRight: positionButtonWidth }]]}
      pointerEvents="box-none"
    >
      <Button
        type="small"
        text={text}
        rightIcon={{ svg: icon }}
        interactiveColor={theme.color.interactive[2]}
        hasShadow
        onPress={onPress}
        ref={ref}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: {
    position: 'absolute',
    left: spacing.medium,
    right: spacing.medium,
    alignItems: 'center',
    marginBottom: spacing.small,
  },
  atSide: { alignItems: 'flex-start' },
}));
