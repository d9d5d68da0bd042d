import type { NsrFeature, PointFeature } from '@/core/map/types';
import type { Quay, StopPlace } from '@/domain/transit/callTypes';
import { DeparturesDialogSheet } from '@/features/departures/DeparturesDialogSheet';
import type { Location } from '@/features/location/types';
import { BicycleSheet } from '@/features/mobility/sheets/BicycleSheet';
import { BikeStationBottomSheet } from '@/features/mobility/sheets/BikeStationBottomSheet';
import { CarSharingStationBottomSheet } from '@/features/mobility/sheets/CarSharingStationBottomSheet';
import { ParkAndRideBottomSheet } from '@/features/mobility/sheets/ParkAndRideBottomSheet';
import type { MapItemKind } from './getMapItemKind';
import { MapScooterSheet } from './MapScooterSheet';

/** Where the map's sheets lead to. */
export interface MapNavigation {
  navigateToQuay: (place: StopPlace, quay: Quay) => void;
  navigateToDetails: (
    serviceJourneyId: string | undefined,
    serviceDate: string,
    date: string | undefined,
    fromStopPosition: number,
    isTripCancelled?: boolean,
  ) => void;
  navigateToTripSearch: (location: Location, parameter: 'fromLocation' | 'toLocation') => void;
}

interface Props {
  kind: MapItemKind;
  feature: PointFeature;
  /** Metres on foot, when known. */
  distance?: number;
  navigation: MapNavigation;
  onClose: () => void;
  closeSheet: () => void;
  onReportParkingViolation: () => void;
}

/** Tells of the thing on the map that the traveller has chosen. */
export function MapItemSheet({
  kind,
  feature,
  distance,
  navigation,
  onClose,
  closeSheet,
  onReportParkingViolation,
}: Props) {
  const { id } = feature.properties ?? {};
  const leaveFor =
    <Parameters extends unknown[]>(navigate: (...parameters: Parameters) => void) =>
    (...parameters: Parameters) => {
      closeSheet();
      navigate(...parameters);
    };

  switch (kind) {
    case 'stopPlace':
      return (
        <DeparturesDialogSheet
          stopPlaceFeature={feature as NsrFeature}
          distance={distance}
          onClose={onClose}
          navigateToDetails={leaveFor(navigation.navigateToDetails)}
          navigateToQuay={leaveFor(navigation.navigateToQuay)}
          navigateToTripSearch={leaveFor(navigation.navigateToTripSearch)}
        />
      );
    case 'bikeStation':
      return <BikeStationBottomSheet stationId={id} distance={distance} onClose={onClose} />;
    case 'carStation':
      return <CarSharingStationBottomSheet stationId={id} distance={distance} onClose={onClose} />;
    case 'scooter':
      return (
        <MapScooterSheet
          vehicleId={id}
          onClose={onClose}
          closeSheet={closeSheet}
          navigateSupportCallback={closeSheet}
          onReportParkingViolation={onReportParkingViolation}
        />
      );
    case 'bicycle':
      return <BicycleSheet vehicleId={id} onClose={onClose} />;
    case 'parkAndRide':
      return (
        <ParkAndRideBottomSheet
          name={feature.properties?.name}
          capacity={feature.properties?.totalCapacity}
          parkingFor={feature.properties?.parkingVehicleTypes}
          feature={feature as NsrFeature}
          distance={distance}
          onClose={onClose}
          navigateToTripSearch={leaveFor(navigation.navigateToTripSearch)}
        />
      );
  }
}
