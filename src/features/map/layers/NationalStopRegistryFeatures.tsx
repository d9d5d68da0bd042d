import { hitboxCoveringIconOnly } from '@/core/map/hitbox';
import { CircleLayer, type OnPressEvent, SymbolLayer, VectorSource } from '@/platform/map';
import { settings } from '@/platform/settings';
import { useNsrCircleLayers, useNsrSymbolLayers } from './useNsrLayers';

/** The labels of the base map that the circles of quays lie under, and the pins of stops over. */
const TOP_OF_BASE_MAP = 'poi-stadium';

interface Props {
  /** The `id` among the properties of what is chosen on the map, of whatever kind. */
  selectedFeaturePropertyId?: string;
  onMapItemClick?: (event: OnPressEvent) => void;
}

/** Stops, their quays, and car parks for commuters. */
export const NationalStopRegistryFeatures = ({ selectedFeaturePropertyId, onMapItemClick }: Props) => (
  <VectorSource
    id="nsr-layers-source"
    url={`mapbox://${settings.operatorTilesetId}`}
    hitbox={hitboxCoveringIconOnly}
    onPress={onMapItemClick}
  >
    <NsrLayers selectedFeaturePropertyId={selectedFeaturePropertyId} />
  </VectorSource>
);

/** A component of its own: the source would take layers that stand right inside it for its own data's. */
function NsrLayers({ selectedFeaturePropertyId }: Props) {
  const circleLayers = useNsrCircleLayers(selectedFeaturePropertyId);
  const symbolLayers = useNsrSymbolLayers(selectedFeaturePropertyId);
  return (
    <>
      {circleLayers.map((layer, index) => (
        <CircleLayer
          key={layer.id}
          {...layer}
          belowLayerID={circleLayers[index - 1]?.id ?? TOP_OF_BASE_MAP}
        />
      ))}
      {symbolLayers.map((layer, index) => (
        <SymbolLayer
          key={layer.id}
          {...layer}
          aboveLayerID={symbolLayers[index - 1]?.id ?? TOP_OF_BASE_MAP}
        />
      ))}
    </>
  );
}
