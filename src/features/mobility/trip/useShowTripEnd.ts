import { useTranslation } from '@/core/translations/commons';
import { ShmoBookingState } from '@/domain/mobility/enums';
import { useMapContext } from '@/domain/mobility/MapContext';
import { MapItemKind } from '@/domain/mobility/mapItemKinds';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { ShmoBooking } from '@/domain/mobility/types';
import { showAlert } from '@/platform/alert';

/** Says that a trip is over. The map tells what it took and cost, at once or when the traveller is back there. */
export function useShowTripEnd() {
  const { t } = useTranslation();
  const { setBottomSheetCurrentlyAutoSelected, setBottomSheetToAutoSelect } = useMapContext();
  return ({ bookingId, state }: ShmoBooking) => {
    if (state === ShmoBookingState.CANCELLED) return showAlert(t(MobilityTexts.trip.cancelled));
    setBottomSheetCurrentlyAutoSelected(undefined);
    setBottomSheetToAutoSelect({
      type: MapItemKind.Scooter,
      id: bookingId,
      shmoBookingState: ShmoBookingState.FINISHED,
    });
  };
}
