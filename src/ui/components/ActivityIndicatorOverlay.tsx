import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Dims its parent, and takes its touches, while something is going on. */
export const ActivityIndicatorOverlay = () => (
  <View style={styles.overlay}>
    <Spinner size="large" color="white" />
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'black',
    opacity: 0.4,
  },
});
