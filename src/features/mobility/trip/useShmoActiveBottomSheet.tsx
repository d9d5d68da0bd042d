import { type RefObject, useEffect, useState } from 'react';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { openRoute } from '@/core/navigation/openRoute';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { useMapContext } from '@/domain/mobility/MapContext';
import { useRunningTrip } from '@/domain/mobility/useRunningTrip';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { CameraRef } from '@/platform/map';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ActiveScooterSheet } from './ActiveScooterSheet';
import { useFreshActiveBooking } from './useFreshActiveBooking';

/**
 * Shows the trip that the traveller is on whenever they come to the map, and after each change of `closedSheets`.
 * `beforePhoto` runs before the map is left for the photo that ends the trip. Once the traveller has put the trip's
 * sheet away, `showTrip` brings it back.
 */
export function useShmoActiveBottomSheet(
  mapCameraRef: RefObject<CameraRef | null>,
  beforePhoto: () => void,
  closedSheets = 0,
) {
  const isFocusedAndActive = useIsFocusedAndActive();
  const { open, close, isOpen } = useBottomSheetContext();
  const [wishes, setWishes] = useState(0);
  const { setBottomSheetToAutoSelect, setBottomSheetCurrentlyAutoSelected } = useMapContext();
  const flyToTraveller = useFlightToTraveller(mapCameraRef);
  useFreshActiveBooking(isFocusedAndActive);
  const trip = useRunningTrip();
  const bookingId = trip?.bookingId;

  const closeSheet = () => {
    close();
    setBottomSheetCurrentlyAutoSelected(undefined);
  };

  useEffect(() => {
    if (!trip || !isFocusedAndActive) return;
    open(
      () => (
        <ActiveScooterSheet
          key={trip.bookingId}
          trip={trip}
          onClose={closeSheet}
          onActiveBookingReceived={flyToTraveller}
          navigateSupportCallback={() => {
            closeSheet();
            openRoute('Root_ScooterHelpScreen', {
              operatorId: trip.asset.operator.id,
              bookingId: trip.bookingId,
            });
          }}
          photoNavigation={(id) => {
            beforePhoto();
            closeSheet();
            openRoute('Root_ParkingPhotoScreen', { bookingId: id });
          }}
        />
      ),
      undefined,
      false,
    );
    setBottomSheetToAutoSelect(undefined);
    setBottomSheetCurrentlyAutoSelected(undefined);
    // A new state of the same trip shows in the open sheet. One that was put away comes back with the traveller.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [bookingId, isFocusedAndActive, closedSheets, wishes]);

  return { showTrip: trip && !isOpen() ? () => setWishes((count) => count + 1) : undefined };
}

/** Waits for the camera, which comes later than a trip that is known already. */
function useFlightToTraveller(mapCameraRef: RefObject<CameraRef | null>) {
  const { getCurrentCoordinates } = useGeolocationContext();
  const [flights, setFlights] = useState(0);
  useEffect(() => {
    if (flights === 0) return;
    void getCurrentCoordinates().then((coordinates) =>
      flyToLocation({ coordinates, mapCameraRef, padding: SLIGHTLY_RAISED_MAP_PADDING, zoomLevel: 15 }),
    );
    // A change of the permission moves no map.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [flights, mapCameraRef]);
  return () => setFlights((count) => count + 1);
}
