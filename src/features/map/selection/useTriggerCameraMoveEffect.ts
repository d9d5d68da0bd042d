import { type RefObject, useEffect } from 'react';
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

  useEffect(() => {
    if (!focusMode || sheetHeight === 0) return;
    if (focusMode.mode === 'map-lines') {
      const { sw, ne } = getExtent(focusMode.mapLines) ?? {};
      if (!sw || !ne) return;
      fitBounds(mapPositionToCoordinates(sw), mapPositionToCoordinates(ne), mapCameraRef, getPaddings());
    }
    if (focusMode.mode === 'entity') {
      const coordinates = mapPositionToCoordinates(focusMode.entityFeature.geometry.coordinates);
      if (focusMode.zoomTo) fitCameraWithinLocation(coordinates, mapCameraRef, getPaddings(), 0.001);
      else {
        flyToLocation({
          coordinates,
          mapCameraRef,
          padding: SLIGHTLY_RAISED_MAP_PADDING,
          animationMode: 'easeTo',
        });
      }
    }
    // The paddings follow the sheet; nothing else about them moves the camera.
    // oxlint-disable-next-line react/exhaustive-deps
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
