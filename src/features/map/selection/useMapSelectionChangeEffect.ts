import type { Feature } from 'geojson';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Coordinates } from '@/core/location/types';
import { useMapContext } from '@/domain/mobility/MapContext';
import type { MapItemKind } from '@/domain/mobility/mapItemKinds';
import { useRunningTrip } from '@/domain/mobility/useRide';
import type { CameraRef, MapViewRef } from '@/platform/map';
import type { MapSelectionAction } from '../types';
import { getMapItemKind } from './mapItems';
import { type FocusOn, useDecideCameraFocusMode } from './useDecideCameraFocusMode';
import { useMapChoice } from './useMapChoice';
import { type SheetMapProps, useMapSheet } from './useMapSheet';
import { useTriggerCameraMoveEffect } from './useTriggerCameraMoveEffect';

interface Options {
  mapProps: SheetMapProps;
  mapViewRef: RefObject<MapViewRef | null>;
  mapCameraRef: RefObject<CameraRef | null>;
  /** The screen reader goes on from there after a sheet that was opened by another screen. */
  returnFocusRef: RefObject<View | null>;
  startingCoordinates: Coordinates;
  /** For a map whose features are not those of the tiles. */
  getKind?: (feature: Feature) => MapItemKind | undefined;
  /** For a map whose camera does more than to go to what is chosen. */
  focusOn?: FocusOn;
}

/** What the traveller has chosen on a map, with the camera and the sheet that follow from it. */
export function useMapSelectionChangeEffect({
  mapProps,
  mapViewRef,
  mapCameraRef,
  returnFocusRef,
  startingCoordinates,
  getKind = getMapItemKind,
  focusOn,
}: Options) {
  const { setBottomSheetCurrentlyAutoSelected } = useMapContext();
  const isRiding = useRunningTrip() !== undefined;
  const { choice, isSettled, choose } = useMapChoice({
    mapViewRef,
    initialAction: { source: 'my-position', coords: startingCoordinates },
    getKind,
    isRiding,
  });
  const onMapClick = (action?: MapSelectionAction) => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    choose(action);
  };
  const closeCallback = () => onMapClick();

  // A new press forgets the last one's walk at once.
  const focusMode = useDecideCameraFocusMode(isSettled ? choice : undefined, focusOn);
  useTriggerCameraMoveEffect(focusMode, mapCameraRef);
  const walk = focusMode?.mode === 'map-lines' ? focusMode : undefined;

  const { showTrip } = useMapSheet({
    mapProps,
    mapCameraRef,
    choice,
    distance: walk?.distance,
    letGo: closeCallback,
    returnFocusRef,
  });
  return { mapLines: walk?.mapLines, onMapClick, choice, closeCallback, showTrip };
}
