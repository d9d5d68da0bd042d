import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import { type OnPressEvent, SymbolLayer, VectorSource } from '@/platform/map';
import { VEHICLES_AND_STATIONS_SOURCE_ID } from '@/ui/map/base-style/useVehiclesAndStationsVectorSource';
import { useMapSymbolStyles } from './useMapSymbolStyles';

const MIN_ZOOM_LEVEL = 14;

interface LayersProps {
  selectedFeatureId?: string;
  showVehicles: boolean;
  showStations: boolean;
}
type Props = LayersProps & { onPress: (event: OnPressEvent) => void };

/** Shared vehicles and their stations, from the source that the map's style holds. */
export function VehiclesAndStations({ onPress, ...layers }: Props) {
  if (!layers.showVehicles && !layers.showStations) return null;
  return (
    <VectorSource
      id={VEHICLES_AND_STATIONS_SOURCE_ID}
      existing
      hitbox={hitboxCoveringIconOnly}
      onPress={onPress}
    >
      <Layers {...layers} />
    </VectorSource>
  );
}

const Layers = ({ selectedFeatureId, showVehicles, showStations }: LayersProps) => (
  <>
    {showVehicles ? <VehiclesWithClusters selectedFeatureId={selectedFeatureId} /> : null}
    {showStations ? <Stations selectedFeatureId={selectedFeatureId} showNonVirtualStations /> : null}
  </>
);

function VehiclesWithClusters({ selectedFeatureId }: { selectedFeatureId?: string }) {
  const { isSelected, iconStyle, textStyle } = useMapSymbolStyles(selectedFeatureId, 'vehicle');
  return (
    <SymbolLayer
      id="vehicles-clustered-symbol-layer"
      sourceID={VEHICLES_AND_STATIONS_SOURCE_ID}
      sourceLayerID="combined_layer"
      minZoomLevel={MIN_ZOOM_LEVEL}
      filter={['!', isSelected]}
      style={{ ...iconStyle, ...textStyle }}
    />
  );
}

interface StationsProps {
  selectedFeatureId?: string;
  /** Leaves out stations that are mere places to park. */
  showNonVirtualStations: boolean;
}

function Stations({ selectedFeatureId, showNonVirtualStations }: StationsProps) {
  const { isSelected, iconStyle, textStyle } = useMapSymbolStyles(selectedFeatureId, 'station');
  return (
    <SymbolLayer
      id="stations-symbol-layer"
      sourceID={VEHICLES_AND_STATIONS_SOURCE_ID}
      sourceLayerID="stations"
      minZoomLevel={MIN_ZOOM_LEVEL}
      filter={[
        'all',
        ['!', isSelected],
        [
          'any',
          ['==', ['get', 'is_virtual_station'], false],
          ['!=', ['get', 'is_virtual_station'], showNonVirtualStations],
        ],
      ]}
      style={{ ...iconStyle, ...textStyle, iconAllowOverlap: false }}
    />
  );
}
