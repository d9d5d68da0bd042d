import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { openRoute } from '@/core/navigation/openRoute';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { ShmoBookingState } from '@/domain/mobility/enums';
import {
  AutoSelectableBottomSheetType,
  type AutoSelectRequest,
  type AutoSelectedMapItem,
  useMapContext,
} from '@/domain/mobility/MapContext';
import { BicycleSheet } from '@/features/mobility/sheets/BicycleSheet';
import { BikeStationBottomSheet } from '@/features/mobility/sheets/BikeStationBottomSheet';
import { CarSharingStationBottomSheet } from '@/features/mobility/sheets/CarSharingStationBottomSheet';
import { FinishedScooterSheet } from '@/features/mobility/trip/FinishedScooterSheet';
import { afterInteractions } from '@/platform/afterInteractions';
import type { CameraRef } from '@/platform/map';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { MapScooterSheet } from './MapScooterSheet';
import { useReportParkingViolation } from './useReportParkingViolation';

/**
 * Opens the sheet that another screen has asked for, once the traveller is back at the map. `letGo` ends what is
 * chosen there. The screen reader goes on from the element of `returnFocusRef` when the sheet closes.
 */
export function useAutoSelectMapItem(
  mapCameraRef: RefObject<CameraRef | null>,
  letGo: () => void,
  returnFocusRef?: RefObject<View | null>,
) {
  const onReportParkingViolation = useReportParkingViolation(letGo);
  const isFocusedAndActive = useIsFocusedAndActive();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { open, close } = useBottomSheetContext();
  const {
    bottomSheetToAutoSelect,
    setBottomSheetToAutoSelect,
    setBottomSheetCurrentlyAutoSelected,
    setAutoSelectedMapItem,
  } = useMapContext();
  const [interrupted, setInterrupted] = useState<AutoSelectRequest>();

  const closeSheet = () => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    setBottomSheetToAutoSelect(undefined);
    close();
  };

  const showItem = (item: AutoSelectedMapItem) => {
    setAutoSelectedMapItem(item);
    afterInteractions(() =>
      flyToLocation({
        coordinates: { latitude: item.lat, longitude: item.lon },
        padding: SLIGHTLY_RAISED_MAP_PADDING,
        mapCameraRef,
        zoomLevel: 19,
      }),
    );
  };

  const createSheet = ({ type, id, shmoBookingState }: AutoSelectRequest): ReactNode => {
    switch (type) {
      case AutoSelectableBottomSheetType.Scooter:
        if (shmoBookingState === ShmoBookingState.FINISHED) {
          return isShmoDeepIntegrationEnabled ? (
            <FinishedScooterSheet
              bookingId={id}
              onClose={closeSheet}
              navigateSupportCallback={(operatorId, bookingId) => {
                closeSheet();
                openRoute('Root_ScooterHelpScreen', { operatorId, bookingId });
              }}
            />
          ) : null;
        }
        return (
          <MapScooterSheet
            vehicleId={id}
            onClose={closeSheet}
            closeSheet={() => {
              closeSheet();
              setInterrupted({ type, id });
            }}
            navigateSupportCallback={closeSheet}
            onVehicleReceived={showItem}
            onReportParkingViolation={onReportParkingViolation}
          />
        );
      case AutoSelectableBottomSheetType.Bicycle:
        return <BicycleSheet vehicleId={id} onClose={closeSheet} onVehicleReceived={showItem} />;
      case AutoSelectableBottomSheetType.BikeStation:
        return <BikeStationBottomSheet stationId={id} onClose={closeSheet} onStationReceived={showItem} />;
      case AutoSelectableBottomSheetType.CarStation:
        return (
          <CarSharingStationBottomSheet stationId={id} onClose={closeSheet} onStationReceived={showItem} />
        );
    }
  };

  useEffect(() => {
    if (!isFocusedAndActive || !bottomSheetToAutoSelect) return;
    try {
      const sheet = createSheet(bottomSheetToAutoSelect);
      if (sheet) open(() => sheet, returnFocusRef, false);
      setBottomSheetCurrentlyAutoSelected(bottomSheetToAutoSelect);
      setBottomSheetToAutoSelect(undefined);
    } catch (error) {
      console.warn('Failed to open bottom sheet with auto select', error);
    }
    // The request is for once, whatever else changes meanwhile.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [bottomSheetToAutoSelect, isFocusedAndActive]);

  // Nobody scans the same scooter again because they had to accept its rules first.
  useEffect(() => {
    if (!isFocusedAndActive || !interrupted) return;
    setBottomSheetToAutoSelect(interrupted);
    setInterrupted(undefined);
    // It waits until the traveller has been away.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isFocusedAndActive]);
}
