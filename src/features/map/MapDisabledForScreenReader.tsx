import { useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { useMapContext } from '@/domain/mobility/MapContext';
import { accessibilityProps } from '@/platform/accessibilityProps';
import type { CameraRef } from '@/platform/map';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ThemedMapImage } from '@/ui/theme/themedIllustrations';
import { TripButton } from './controls/TripButton';
import { mapNavigation } from './mapNavigation';
import { useMapSheet } from './selection/useMapSheet';

const texts = MapTexts.disabledForScreenReader;

/** Stands in for the map, which says nothing to those who listen. The sheets of trips and scanned vehicles do. */
export function MapDisabledForScreenReader() {
  const { showTrip } = useSheetsWithoutMap();
  const styles = useStyles();
  const { t } = useTranslation();
  const focusRef = useFocusOnLoad();
  const [title, description] = [t(texts.title), t(texts.description)];
  return (
    <SafeAreaView style={styles.container}>
      <ThemedMapImage height={200} />
      <View
        ref={focusRef}
        {...accessibilityProps({ isGrouped: true, label: [title, description].join(screenReaderPause) })}
      >
        <ThemeText typography="body__primary--bold" style={styles.title}>
          {title}
        </ThemeText>
        <ThemeText style={styles.description}>{description}</ThemeText>
      </View>
      {showTrip ? <TripButton onPress={showTrip} /> : null}
    </SafeAreaView>
  );
}

function useSheetsWithoutMap() {
  const noCamera = useRef<CameraRef>(null);
  const { setBottomSheetCurrentlyAutoSelected } = useMapContext();
  return useMapSheet({
    mapProps: mapNavigation,
    mapCameraRef: noCamera,
    letGo: () => setBottomSheetCurrentlyAutoSelected(undefined),
  });
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  container: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: spacing.medium,
    backgroundColor: color.background.neutral[0].background,
  },
  title: { textAlign: 'center', marginVertical: spacing.medium },
  description: { textAlign: 'center' },
}));
