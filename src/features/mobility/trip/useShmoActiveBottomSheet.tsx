import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useState } from 'react';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { openRoute } from '@/core/navigation/openRoute';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { useMapContext } from '@/domain/mobility/MapContext';
import { useRide } from '@/domain/mobility/useRide';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { CameraRef } from '@/platform/map';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ActiveScooterSheet } from './ActiveScooterSheet';
import { StartingScooterSheet } from './StartingScooterSheet';
import { useFreshActiveBooking } from './useFreshActiveBooking';

/**
 * Shows the trip that the traveller is on whenever they come to the map, and after each change of `closedSheets`.
 * `beforePhoto` runs before the map is left for the photo that ends the trip. Once the traveller has put the trip's
 * sheet away, `showTrip` brings it back. For a trip that may not have begun it opens a sheet of its own.
 */
export function useShmoActiveBottomSheet(
  mapCameraRef: RefObject<CameraRef | null>,
  beforePhoto: () => void,
  closedSheets = 0,
) {
  const navigation = useNavigation();
  const isFocusedAndActive = useIsFocusedAndActive();
  const { open, close, isOpen } = useBottomSheetContext();
  const [wishes, setWishes] = useState(0);
  const { setBottomSheetToAutoSelect, setBottomSheetCurrentlyAutoSelected } = useMapContext();
  const flyToTraveller = useFlightToTraveller(mapCameraRef);
  useFreshActiveBooking(isFocusedAndActive);
  const ride = useRide();
  const trip = ride?.state === 'running' ? ride.booking : undefined;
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
            if (!navigation.isFocused()) return;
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

  const showStart = (operatorId: string, vehicleId: string) =>
    open(
      () => (
        <StartingScooterSheet
          onClose={closeSheet}
          navigateSupportCallback={() => {
            closeSheet();
            openRoute('Root_ScooterHelpScreen', { operatorId, vehicleId });
          }}
        />
      ),
      undefined,
      false,
    );
  const showTrip = () =>
    ride?.state === 'starting' ? showStart(ride.operatorId, ride.vehicleId) : setWishes((count) => count + 1);

  return { showTrip: ride && !isOpen() ? showTrip : undefined };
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
