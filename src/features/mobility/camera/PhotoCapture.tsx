/*
 * Shows a camera and turns its shot into a question: confirm lays a sheet with the photo and its
 * place over the screen, and only the sheet's button passes the photo on. The place comes from the
 * coordinates prop, or else from a position lookup that races a timer. The camera is mounted only
 * while the screen is focused and the app active.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { View } from 'react-native';
import type { Coordinates } from '@/core/location/types';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Camera, type CapturedPhoto } from './Camera';
import { ImageConfirmationBottomSheet } from './ImageConfirmationBottomSheet';
import { ScreenContainer } from './ScreenContainer';
import { usePermissions } from './usePermissions';

interface PhotoCaptureProps {
  title: string;
  secondaryText?: string;
  /** Where the photo is taken, if that is not where the traveller stands. */
  coordinates?: Coordinates;
  isLoading?: boolean;
  onConfirmImage: (photo: CapturedPhoto) => void;
}

/** Who waits longer thinks that the shutter is broken. */
const LONGEST_WAIT_MS = 2 * ONE_SECOND_MS;

/** Takes a photo, and hands it over when the traveller is satisfied with it. */
export function PhotoCapture({
  title,
  secondaryText,
  coordinates,
  isLoading,
  onConfirmImage,
}: PhotoCaptureProps) {
  const isFocusedAndActive = useIsFocusedAndActive();
  const permission = usePermissions();
  const navigation = useNavigation();
  const { getCurrentCoordinates } = useGeolocationContext();
  const { open, close } = useBottomSheetContext();
  const shutterRef = useRef<View>(null);

  const confirm = async (photo: CapturedPhoto) => {
    // With coordinates given, nothing is waited for. Otherwise the first to settle wins: a
    // position within the limit, or undefined from the timer, in which case the sheet opens
    // without a place.
    const place = coordinates ?? (await Promise.race([getCurrentCoordinates(), waitInVain()]));
    // Up to two seconds may have passed, so a traveller who has left must not get the sheet over
    // another screen.
    if (!navigation.isFocused()) return;
    const onConfirm = () => {
      // The sheet goes first, so that it doesn't lie over whatever onConfirmImage leads to.
      close();
      onConfirmImage(photo);
    };
    open(
      () => <ImageConfirmationBottomSheet file={photo.path} coordinates={place} onConfirm={onConfirm} />,
      shutterRef,
    );
  };

  return (
    <ScreenContainer
      title={title}
      secondaryText={secondaryText}
      leftHeaderButton={{ type: 'back', withIcon: true }}
      isLoading={isLoading}
    >
      {isFocusedAndActive ? (
        <Camera mode="photo" permission={permission} onCapture={confirm} focusRef={shutterRef} />
      ) : null}
    </ScreenContainer>
  );
}

const waitInVain = () =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), LONGEST_WAIT_MS));
