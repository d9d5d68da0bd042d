import { openRoute } from '@/core/navigation/openRoute';
import type { Ride } from '@/domain/mobility/ride';
import { ActiveScooterSheet } from '@/features/mobility/trip/ActiveScooterSheet';
import { StartingScooterSheet } from '@/features/mobility/trip/StartingScooterSheet';
import { usePutSheetAway } from './usePutSheetAway';

interface Props {
  ride: Ride;
  /** Whether the traveller is still at the map. */
  isAtMap: () => boolean;
  /** Runs before the map is left for the photo that ends the trip. */
  beforePhoto: () => void;
  onOpen: () => void;
}

/** The traveller's trip, with the ways from it to help and to its end. For one that may not have begun, only to help. */
export function RideSheet({ ride, isAtMap, beforePhoto, onOpen }: Props) {
  const putAway = usePutSheetAway();
  if (ride.state === 'starting') {
    const { operatorId, vehicleId } = ride;
    return (
      <StartingScooterSheet
        onClose={putAway}
        navigateSupportCallback={() => {
          putAway();
          openRoute('Root_ScooterHelpScreen', { operatorId, vehicleId });
        }}
      />
    );
  }
  const { bookingId, asset } = ride.booking;
  return (
    <ActiveScooterSheet
      trip={ride.booking}
      onClose={putAway}
      onActiveBookingReceived={onOpen}
      navigateSupportCallback={() => {
        putAway();
        openRoute('Root_ScooterHelpScreen', { operatorId: asset.operator.id, bookingId });
      }}
      photoNavigation={(id) => {
        if (!isAtMap()) return;
        beforePhoto();
        putAway();
        openRoute('Root_ParkingPhotoScreen', { bookingId: id });
      }}
    />
  );
}
