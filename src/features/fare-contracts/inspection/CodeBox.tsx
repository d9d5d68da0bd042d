import { View } from 'react-native';
import { SvgText } from '@/platform/codes/SvgText';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet } from '@/ui/theme';

/** Scanners need it around a code, in the dark theme too. */
export const WHITE = '#ffffff';

const BLACK = '#000000';

interface CodeBoxProps {
  /** Missing until it is drawn. */
  svg?: string;
  size: 'small' | 'wide' | 'enlarged';
}

export function CodeBox({ svg, size }: CodeBoxProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, styles[size]]}>
      {svg ? <SvgText svg={svg} /> : <Spinner color={BLACK} style={styles.spinner} />}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  box: { width: '100%', aspectRatio: 1, alignSelf: 'center', backgroundColor: WHITE },
  spinner: { flex: 1 },
  small: { maxWidth: 125 },
  wide: { maxHeight: 275, padding: spacing.large },
  enlarged: { maxWidth: 250 },
}));
