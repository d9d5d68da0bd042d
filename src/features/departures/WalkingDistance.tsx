import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useHumanizeDistance } from '@/features/location/useHumanizeDistance';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Walk } from '@/ui/theme/icons/transportationEntur';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface WalkingDistanceProps {
  /** Metres. */
  distance?: number;
  style?: StyleProp<ViewStyle>;
}

/** How far it is on foot; nothing when that isn't known. */
export function WalkingDistance({ distance, style }: WalkingDistanceProps) {
  const styles = useStyles();
  const text = useHumanizeDistance(distance);
  if (!text) return null;
  return (
    <View style={[styles.row, style]}>
      <ThemeIcon svg={Walk} color="secondary" />
      <ThemeText typography="body__secondary" color="secondary">
        {text}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xSmall },
}));
