import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Coordinates } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ParkingViolationTexts } from '../parking/ParkingViolationTexts';
import { UserCoordinatesMap } from './UserCoordinatesMap';

interface Props {
  /** Where the photo stands. */
  file: string;
  coordinates?: Coordinates;
  onConfirm: () => void;
}

const texts = ParkingViolationTexts.imageConfirmation;

/** Shows a photo and where it was taken, before it is used. */
export function ImageConfirmationBottomSheet({ file, coordinates, onConfirm }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { color } = useThemeContext().theme;
  const { close } = useBottomSheetContext();
  return (
    <BottomSheetContainer title={t(texts.title)} maxHeightValue={0.8}>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, styles.content.gap) }]}
      >
        <View style={styles.row}>
          <Image source={{ uri: file }} resizeMode="cover" style={styles.photo} />
          <UserCoordinatesMap userCoordinates={coordinates} style={styles.map} />
        </View>
        <Button expanded text={t(texts.confirmButton)} onPress={onConfirm} testID="confirmPhotoButton" />
        <Button
          expanded
          mode="secondary"
          backgroundColor={color.background.neutral[1]}
          text={t(texts.retryButton)}
          onPress={close}
        />
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  content: { gap: spacing.medium, paddingHorizontal: spacing.medium },
  row: { flexDirection: 'row', gap: spacing.medium },
  photo: { flex: 1, aspectRatio: 0.75, borderRadius: border.radius.regular },
  map: { flex: 1, borderRadius: border.radius.regular, overflow: 'hidden' },
}));
