import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';

/** Dims its parent, and takes its touches, while something is going on. */
export function ActivityIndicatorOverlay() {
  const { t } = useTranslation();
  return (
    <View style={styles.overlay}>
      <ActivityIndicator size="large" color="white" accessibilityLabel={t(dictionary.loading)} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'black',
    opacity: 0.4,
  },
});
