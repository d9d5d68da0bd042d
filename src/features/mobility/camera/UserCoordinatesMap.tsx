/*
 * Centres a map on the given coordinates and puts a pin there, with zooming, scrolling, rotating
 * and tilting switched off. Without coordinates the outer view remains, so the layout around it
 * doesn't jump when they arrive.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Coordinates } from '@/core/location/types';
import { MapCameraConfig } from '@/core/map/camera';
import { Camera, MapView } from '@/platform/map';
import { useMapViewConfig } from '@/ui/map/base-style/useMapViewConfig';
import { SelectionPin } from '@/ui/map/SelectionPin';

interface Props {
  userCoordinates?: Coordinates;
  /**
   * Must give the view its size: the map is positioned absolutely and adds no height of its own.
   */
  style?: StyleProp<ViewStyle>;
}

/** Where somebody is, on a map that stands still. Empty while that isn't known. */
export function UserCoordinatesMap({ userCoordinates, style }: Props) {
  // Spread before the fixed props, so that these win over the shared configuration.
  const config = useMapViewConfig();
  return (
    <View style={style}>
      {userCoordinates ? (
        <MapView
          {...config}
          style={StyleSheet.absoluteFill}
          compassEnabled={false}
          zoomEnabled={false}
          scrollEnabled={false}
          rotateEnabled={false}
          pitchEnabled={false}
        >
          <Camera
            zoomLevel={16}
            centerCoordinate={[userCoordinates.longitude, userCoordinates.latitude]}
            {...MapCameraConfig}
          />
          <SelectionPin coordinates={userCoordinates} />
        </MapView>
      ) : null}
    </View>
  );
}
