import { View } from 'react-native';
import type { Coordinates } from '@/core/location/types';
import { MarkerView } from '@/platform/map';
import { toOutlineShadow } from '@/platform/outlineShadow';
import { accentShades } from '@/platform/palette.json';
import { SelectionPinConfirm, SelectionPinShadow } from '@/ui/theme/icons/map';
import { shadows } from '@/ui/theme/shadows';

/** Marks the point that the traveller is choosing. Presses on it are meant for the map around it. */
export const SelectionPin = ({ coordinates }: { coordinates: Coordinates }) => (
  <MarkerView
    coordinate={[coordinates.longitude, coordinates.latitude]}
    anchor={{ x: 0.5, y: 1 }}
    allowOverlap
    allowOverlapWithPuck
    pointerEvents="none"
  >
    <View style={toOutlineShadow(shadows)}>
      <SelectionPinConfirm fill={accentShades[0]} width={40} height={40} />
      <SelectionPinShadow width={40} height={4} />
    </View>
  </MarkerView>
);
