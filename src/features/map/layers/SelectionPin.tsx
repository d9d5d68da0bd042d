import { View } from 'react-native';
import type { Coordinates } from '@/features/location/types';
import { PointAnnotation } from '@/platform/map';
import { toOutlineShadow } from '@/platform/outlineShadow';
import { SelectionPinConfirm, SelectionPinShadow } from '@/ui/theme/icons/map';
import { shadows } from '@/ui/theme/shadows';

/** Marks the point that the traveller is choosing. */
export const SelectionPin = ({ coordinates, id = '' }: { coordinates: Coordinates; id?: string }) => (
  <PointAnnotation
    id={id}
    coordinate={[coordinates.longitude, coordinates.latitude]}
    anchor={{ x: 0.5, y: 1 }}
  >
    <View style={toOutlineShadow(shadows)}>
      <SelectionPinConfirm width={40} height={40} />
      <SelectionPinShadow width={40} height={4} />
    </View>
  </PointAnnotation>
);
