import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { ShmoBookingEventType } from '@/domain/mobility/enums';
import { formatErrorMessage } from '@/domain/mobility/formatErrorMessage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { isOver } from '@/domain/mobility/ride';
import { showAlert } from '@/platform/alert';
import { shrinkPhoto } from '@/platform/camera/shrinkPhoto';
import { PhotoCapture } from '../camera/PhotoCapture';
import { useSendShmoBookingEventMutation } from './useSendShmoBookingEventMutation';
import { useShowTripEnd } from './useShowTripEnd';

/** Ends a trip with a photo of the parked scooter. */
export function Root_ParkingPhotoScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { bookingId } = useRoute<RouteProp<RootRouteParams, 'Root_ParkingPhotoScreen'>>().params;
  const { sendEvent, isSending } = useSendShmoBookingEventMutation();
  const [isEncoding, setIsEncoding] = useState(false);
  const showTripEnd = useShowTripEnd();

  const finish = async (path: string) => {
    setIsEncoding(true);
    const fileData = await shrinkPhoto(path, { maxSize: 1024, quality: 0.7 }).finally(() =>
      setIsEncoding(false),
    );
    const trip = await sendEvent({
      bookingId,
      shmoBookingEvent: {
        event: ShmoBookingEventType.FINISH,
        fileName: 'scooterPhoto.jpg',
        fileType: 'image/jpg',
        fileData,
      },
    });
    if (trip && isOver(trip)) showTripEnd(trip);
    // Else the map still shows the trip as running. The traveller may be back there already.
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <PhotoCapture
      title={t(MobilityTexts.photo.header)}
      secondaryText={t(MobilityTexts.photo.subHeader)}
      isLoading={isEncoding || isSending}
      onConfirmImage={({ path }) => {
        // Nothing has ended yet: the camera stays for another try.
        finish(path).catch((error) => showAlert(formatErrorMessage(error, t)));
      }}
    />
  );
}
