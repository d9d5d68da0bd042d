import { type RefObject, useEffect, useEffectEvent } from 'react';
import { StatusBar } from 'react-native';
import {
  SLIGHTLY_RAISED_MAP_PADDING,
  fitBounds,
  fitCameraWithinLocation,
  flyToLocation,
} from '@/core/map/camera';
import { mapPositionToCoordinates } from '@/core/map/mapPositions';
import type { CameraRef } from '@/platform/map';
import { getScreenHeight } from '@/platform/screenSize';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { useBottomNavigationStyles } from '@/ui/components/useBottomNavigationStyles';
import { getExtent } from '../geometry/mapLines';
import type { CameraFocusMode } from '../types';

/** Takes the camera to what is chosen; for a thing on the map, above the sheet that tells of it. */
export function useTriggerCameraMoveEffect(
  focusMode: CameraFocusMode | undefined,
  mapCameraRef: RefObject<CameraRef | null>,
) {
  const { height: sheetHeight } = useBottomSheetContext();
  const getPaddings = useCalculatePaddings();

  useEffect(() => {
    if (focusMode?.mode === 'my-position') fitCameraWithinLocation(focusMode.coordinates, mapCameraRef);
  }, [focusMode, mapCameraRef]);

  /** The paddings follow the sheet; nothing else about them moves the camera. */
  const showAboveSheet = useEffectEvent((focus: CameraFocusMode) => {
    if (focus.mode === 'map-lines') {
      const { sw, ne } = getExtent(focus.mapLines) ?? {};
      if (!sw || !ne) return;
      fitBounds(mapPositionToCoordinates(sw), mapPositionToCoordinates(ne), mapCameraRef, getPaddings());
    }
    if (focus.mode === 'entity') {
      const coordinates = mapPositionToCoordinates(focus.entityFeature.geometry.coordinates);
      if (focus.zoomTo) fitCameraWithinLocation(coordinates, mapCameraRef, getPaddings(), 0.001);
      else {
        flyToLocation({
          coordinates,
          mapCameraRef,
          padding: SLIGHTLY_RAISED_MAP_PADDING,
          animationMode: 'easeTo',
        });
      }
    }
  });
  useEffect(() => {
    if (focusMode && sheetHeight > 0) showAboveSheet(focusMode);
  }, [focusMode, mapCameraRef, sheetHeight]);
}

/** Top, right, bottom and left of what an open sheet leaves free, with a margin. */
function useCalculatePaddings() {
  const { height: sheetHeight } = useBottomSheetContext();
  const { minHeight: tabBarHeight } = useBottomNavigationStyles();
  return () => {
    const margin = 0.1 * getScreenHeight();
    return [margin + (StatusBar.currentHeight ?? 0), margin, margin + sheetHeight - tabBarHeight, margin];
  };
}
