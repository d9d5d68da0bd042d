import type { Feature } from 'geojson';
import type { ComponentType } from 'react';
import type { NsrFeature, PointFeature } from '@/core/map/types';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import type { MapItemKind, SharedItemKind } from '@/domain/mobility/mapItemKinds';
import { isBicycle, isBikeStation, isCarStation, isScooter } from '@/domain/mobility/tileFeatures';
import { DeparturesDialogSheet } from '@/features/departures/DeparturesDialogSheet';
import { BicycleSheet } from '@/features/mobility/sheets/BicycleSheet';
import { BikeStationBottomSheet } from '@/features/mobility/sheets/BikeStationBottomSheet';
import { CarSharingStationBottomSheet } from '@/features/mobility/sheets/CarSharingStationBottomSheet';
import { ParkAndRideBottomSheet } from '@/features/mobility/sheets/ParkAndRideBottomSheet';
import { isParkAndRide, isStopPlace } from '../geometry/mapFeatures';
import type { MapNavigation } from '../types';
import { MapScooterSheet } from './MapScooterSheet';

export interface SharedItemSheetProps {
  id: string;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  /** Makes room for a screen from which the traveller comes back to the sheet. */
  closeSheet: () => void;
  navigateSupportCallback: () => void;
  onReportParkingViolation: () => void;
  onItemReceived?: (item: AutoSelectedMapItem) => void;
}

export interface PlaceSheetProps extends SharedItemSheetProps {
  feature: PointFeature;
  navigation: MapNavigation;
}

interface MapItem<SheetProps> {
  isDrawnAs: (feature: Feature) => boolean;
  /** Tells that one was chosen, where that is counted. */
  event: string | undefined;
  Sheet: ComponentType<SheetProps>;
}

type MapItems = Record<SharedItemKind, MapItem<SharedItemSheetProps>> &
  Record<Exclude<MapItemKind, SharedItemKind>, MapItem<PlaceSheetProps>>;

/** How the map knows each kind of thing on it, and what tells of one. */
export const mapItems: MapItems = {
  STOP_PLACE: {
    isDrawnAs: isStopPlace,
    event: 'Stop place selected',
    Sheet: ({ feature, distance, onClose, closeSheet, navigation }) => (
      <DeparturesDialogSheet
        stopPlaceFeature={feature as NsrFeature}
        distance={distance}
        onClose={onClose}
        navigateToDetails={after(closeSheet, navigation.navigateToDetails)}
        navigateToQuay={after(closeSheet, navigation.navigateToQuay)}
        navigateToTripSearch={after(closeSheet, navigation.navigateToTripSearch)}
      />
    ),
  },
  PARK_AND_RIDE: {
    isDrawnAs: isParkAndRide,
    event: undefined,
    Sheet: ({ feature, distance, onClose, closeSheet, navigation }) => (
      <ParkAndRideBottomSheet
        name={feature.properties?.name}
        capacity={feature.properties?.totalCapacity}
        parkingFor={feature.properties?.parkingVehicleTypes}
        feature={feature as NsrFeature}
        distance={distance}
        onClose={onClose}
        navigateToTripSearch={after(closeSheet, navigation.navigateToTripSearch)}
      />
    ),
  },
  SCOOTER: {
    isDrawnAs: isScooter,
    event: 'Scooter selected',
    Sheet: ({ id, onItemReceived, ...steps }) => (
      <MapScooterSheet vehicleId={id} onVehicleReceived={onItemReceived} {...steps} />
    ),
  },
  BICYCLE: {
    isDrawnAs: isBicycle,
    event: 'Bike selected',
    Sheet: ({ id, onClose, onItemReceived }) => (
      <BicycleSheet vehicleId={id} onClose={onClose} onVehicleReceived={onItemReceived} />
    ),
  },
  BIKE_STATION: {
    isDrawnAs: isBikeStation,
    event: 'City bike station selected',
    Sheet: ({ id, distance, onClose, onItemReceived }) => (
      <BikeStationBottomSheet
        stationId={id}
        distance={distance}
        onClose={onClose}
        onStationReceived={onItemReceived}
      />
    ),
  },
  CAR_STATION: {
    isDrawnAs: isCarStation,
    event: 'Car sharing station selected',
    Sheet: ({ id, distance, onClose, onItemReceived }) => (
      <CarSharingStationBottomSheet
        stationId={id}
        distance={distance}
        onClose={onClose}
        onStationReceived={onItemReceived}
      />
    ),
  },
};

const after =
  <Parameters extends unknown[]>(closeSheet: () => void, navigate: (...parameters: Parameters) => void) =>
  (...parameters: Parameters) => {
    closeSheet();
    navigate(...parameters);
  };

const kinds = Object.keys(mapItems) as MapItemKind[];

/** What a feature of the map is, where there is something to tell of it. */
export const getMapItemKind = (feature: Feature) => kinds.find((kind) => mapItems[kind].isDrawnAs(feature));
