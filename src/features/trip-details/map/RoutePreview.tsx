/*
 * Shows a route on a map that cannot be moved, where a press is the only gesture handled. The legs
 * become lines once, and those lines serve both to work out the camera and to draw the route, so
 * that what is framed is what is drawn. The camera is given as props and, except on Android, set
 * once more shortly after.
 */
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { MapCameraConfig } from '@/core/map/camera';
import type { MapLeg, MapPosition } from '@/domain/transit/serviceJourneyTypes';
import type { Leg } from '@/domain/transit/tripTypes';
import { createMapLines } from '@/features/map/geometry/mapLines';
import { Camera, type CameraRef, MapView } from '@/platform/map';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { StyleSheet } from '@/ui/theme';
import { getRouteCamera } from './getRouteCamera';
import { RouteLayers } from './RouteLayers';

export interface RoutePreviewProps {
  /**
   * Both kinds of leg are accepted, as createMapLines turns either into lines.
   */
  mapLegs: Leg[] | MapLeg[];
  fromPlace?: MapPosition;
  toPlace?: MapPosition;
  onPress: () => void;
}

/** A map that stands still. */
export function RoutePreview({ mapLegs, fromPlace, toPlace, onPress }: RoutePreviewProps) {
  const cameraRef = useRef<CameraRef>(null);
  const lines = createMapLines(mapLegs);
  const camera = getRouteCamera(lines, fromPlace, toPlace);

  useEffect(() => {
    if (Platform.OS === 'android') return;
    // On iOS the map does not know its size when it gets its first camera.
    const timer = setTimeout(
      () => cameraRef.current?.setCamera({ ...camera, animationMode: 'easeTo', animationDuration: 100 }),
      100,
    );
    // A newer camera or an unmount cancels the waiting call, which would otherwise move the map to
    // an outdated view.
    return () => clearTimeout(timer);
  }, [camera]);

  return (
    <MapView
      style={styles.map}
      {...useMapViewConfig({ useDarkModeForV1: true })}
      compassEnabled={false}
      scrollEnabled={false}
      rotateEnabled={false}
      zoomEnabled={false}
      pitchEnabled={false}
      onPress={onPress}
    >
      <Camera ref={cameraRef} {...camera} {...MapCameraConfig} />
      <RouteLayers lines={lines} fromPlace={fromPlace} toPlace={toPlace} />
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
