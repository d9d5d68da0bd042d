import type { RefObject } from 'react';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { openRoute } from '@/core/navigation/openRoute';
import {
  type AutoSelectRequest,
  type AutoSelectedMapItem,
  useMapContext,
} from '@/domain/mobility/MapContext';
import { FinishedScooterSheet } from '@/features/mobility/trip/FinishedScooterSheet';
import { afterInteractions } from '@/platform/afterInteractions';
import type { CameraRef } from '@/platform/map';
import { isTripEnd } from './getDueSheet';
import { mapItems } from './mapItems';
import { usePutSheetAway } from './usePutSheetAway';

interface Props {
  request: AutoSelectRequest;
  mapCameraRef: RefObject<CameraRef | null>;
  onReportParkingViolation: () => void;
}

/** What another screen has asked the map to show. */
export function RequestedSheet({ request, mapCameraRef, onReportParkingViolation }: Props) {
  const putAway = usePutSheetAway();
  const { setBottomSheetToAutoSelect, setAutoSelectedMapItem } = useMapContext();

  const showOnMap = (item: AutoSelectedMapItem) => {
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

  if (isTripEnd(request)) {
    return (
      <FinishedScooterSheet
        bookingId={request.id}
        onClose={putAway}
        navigateSupportCallback={(operatorId, bookingId) => {
          putAway();
          openRoute('Root_ScooterHelpScreen', { operatorId, bookingId });
        }}
      />
    );
  }
  const { Sheet } = mapItems[request.type];
  return (
    <Sheet
      id={request.id}
      onClose={putAway}
      closeSheet={() => {
        putAway();
        // Nobody scans the same scooter again because they had to accept its rules first.
        setBottomSheetToAutoSelect(request);
      }}
      navigateSupportCallback={putAway}
      onReportParkingViolation={onReportParkingViolation}
      onItemReceived={showOnMap}
    />
  );
}
