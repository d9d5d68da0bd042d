import type { StackScreenProps } from '@react-navigation/stack';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { PhotoCapture } from '../camera/PhotoCapture';
import { ParkingViolationTexts } from './ParkingViolationTexts';
import { useParkingViolations } from './useParkingViolations';

type Props = StackScreenProps<RootRouteParams, 'Root_ParkingViolationsPhotoScreen'>;

const texts = ParkingViolationTexts.photo;

/** The photo of a wrongly parked vehicle. */
export function Root_ParkingViolationsPhotoScreen({ route }: Props) {
  const { t } = useTranslation();
  const { selectedViolations } = route.params;
  const { isLoading, coordinates } = useParkingViolations();
  return (
    <PhotoCapture
      title={t(texts.title)}
      secondaryText={t(texts.instruction)}
      coordinates={coordinates}
      isLoading={isLoading}
      onConfirmImage={({ path }) =>
        openRoute('Root_ParkingViolationsQrScreen', { selectedViolations, photo: path })
      }
    />
  );
}
