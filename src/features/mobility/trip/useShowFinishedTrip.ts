import { ShmoBookingState } from '@/domain/mobility/enums';
import { AutoSelectableBottomSheetType, useMapContext } from '@/domain/mobility/MapContext';

/** Lets the map tell what a trip took and cost, at once or when the traveller is back there. */
export function useShowFinishedTrip() {
  const { setBottomSheetCurrentlyAutoSelected, setBottomSheetToAutoSelect } = useMapContext();
  return (bookingId: string) => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    setBottomSheetToAutoSelect({
      type: AutoSelectableBottomSheetType.Scooter,
      id: bookingId,
      shmoBookingState: ShmoBookingState.FINISHED,
    });
  };
}
