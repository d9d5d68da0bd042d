import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { SvgText } from '@/platform/codes/SvgText';
import { useCodeEncoder } from '@/platform/codes/useCodeEncoder';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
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
  const { t } = useTranslation();
  const styles = useStyles();
  const { retry } = useCodeEncoder();
  if (retry) {
    return (
      <MessageInfoBox
        type="error"
        message={t(dictionary.genericErrorMsg)}
        onPressConfig={{ text: t(dictionary.retry), action: retry }}
        a11yLiveRegion="polite"
        style={{ flex: 1 }}
      />
    );
  }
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
