import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useMapContext } from '@/domain/mobility/MapContext';
import { useRunningTrip } from '@/domain/mobility/useRide';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { Coordinates } from '@/features/location/types';
import { useShmoActiveBottomSheet } from '@/features/mobility/trip/useShmoActiveBottomSheet';
import type { CameraRef, MapViewRef } from '@/platform/map';
import type { MapSelectionAction } from '../types';
import { useAutoSelectMapItem } from './useAutoSelectMapItem';
import { useDecideCameraFocusMode } from './useDecideCameraFocusMode';
import { useTriggerCameraMoveEffect } from './useTriggerCameraMoveEffect';
import {
  type SelectionMapProps,
  useUpdateBottomSheetWhenSelectedEntityChanges,
} from './useUpdateBottomSheetWhenSelectedEntityChanges';

interface Options {
  mapProps: SelectionMapProps;
  mapViewRef: RefObject<MapViewRef | null>;
  mapCameraRef: RefObject<CameraRef | null>;
  /** The screen reader goes on from there after a sheet that was opened by another screen. */
  returnFocusRef: RefObject<View | null>;
  startingCoordinates: Coordinates;
  skipWalkingLines?: boolean;
  skipZoom?: boolean;
}

interface Choice {
  action?: MapSelectionAction;
  /** Where the traveller was at that moment. */
  fromCoordinates?: Coordinates;
}

/** What the traveller has chosen on a map, with the camera and the sheet that follow from it. */
export function useMapSelectionChangeEffect({
  mapProps,
  mapViewRef,
  mapCameraRef,
  returnFocusRef,
  startingCoordinates,
  skipWalkingLines,
  skipZoom,
}: Options) {
  const { location } = useGeolocationContext();
  const { setBottomSheetCurrentlyAutoSelected } = useMapContext();
  const [choice, setChoice] = useState<Choice>({
    action: { source: 'my-position', coords: startingCoordinates },
    fromCoordinates: location?.coordinates,
  });

  const onMapClick = (action: MapSelectionAction) => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    // A press on the same thing again is a new choice, too.
    setChoice({ action: { ...action }, fromCoordinates: location?.coordinates });
  };
  const closeCallback = () => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    setChoice({});
  };
  const isRiding = useRunningTrip() !== undefined;
  if (isRiding && choice.action && !isForButton(choice.action)) setChoice({});

  const focusMode = useDecideCameraFocusMode(
    choice.fromCoordinates,
    choice.action,
    mapViewRef,
    skipWalkingLines,
    skipZoom,
  );
  useTriggerCameraMoveEffect(focusMode, mapCameraRef);

  const walk = focusMode?.mode === 'map-lines' ? focusMode : undefined;
  const { selectedFeature, closedSheets } = useUpdateBottomSheetWhenSelectedEntityChanges(
    mapProps,
    walk?.distance,
    choice.action,
    mapViewRef,
    closeCallback,
    isRiding,
  );
  const { showTrip } = useShmoActiveBottomSheet(mapCameraRef, closeCallback, closedSheets);
  useAutoSelectMapItem(mapCameraRef, closeCallback, returnFocusRef);
  return { mapLines: walk?.mapLines, onMapClick, selectedFeature, closeCallback, showTrip };
}

/** On a ride nothing on the map is chosen, though its buttons can be used. */
const isForButton = ({ source }: MapSelectionAction) =>
  source === 'filters-button' || source === 'external-map-button';
