import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import type { PointFeature } from '@/core/map/types';
import { ShapeSource, SymbolLayer } from '@/platform/map';
import type { PinType } from './createMapSymbolStyles';
import { useMapSymbolStyles } from './useMapSymbolStyles';

/** The large pin of what is chosen on the map. */
export const SelectedFeatureIcon = ({ selectedFeature }: { selectedFeature?: PointFeature }) =>
  selectedFeature && <FeaturePin feature={selectedFeature} />;

const REGISTRY_TYPES = ['StopPlace', 'Parking', 'Quay'];

export function getPinType(properties: PointFeature['properties']): PinType {
  if (REGISTRY_TYPES.includes(properties?.entityType)) return 'stop';
  return properties && 'is_virtual_station' in properties ? 'station' : 'vehicle';
}

function FeaturePin({ feature }: { feature: PointFeature }) {
  const id: string | undefined = feature.properties?.id;
  const pinType = getPinType(feature.properties);
  const isStation = pinType === 'station';
  const { iconStyle, textStyle } = useMapSymbolStyles(id, pinType, 1.61);
  return (
    <ShapeSource id="selected-vehicle-source" shape={{ ...feature, id }} hitbox={hitboxCoveringIconOnly}>
      <SymbolLayer
        id="selected-vehicle-symbol-layer"
        style={{
          ...textStyle,
          textField: isStation ? ['to-string', ['get', 'num_vehicles_available']] : '',
          textOffset: [
            'step',
            isStation ? ['get', 'num_vehicles_available'] : 1,
            ['literal', [0.9, -1.3]],
            100,
            ['literal', [1.1, -1.5]],
            1000,
            ['literal', [1.4, -2]],
          ],
          iconImage: iconStyle.iconImage,
          iconAnchor: 'bottom',
          iconOffset: [0, 10],
          iconSize: 1,
          iconAllowOverlap: true,
        }}
      />
    </ShapeSource>
  );
}
