import type { StyleSpecification } from 'maplibre-gl';

/**
 * Gives the base map a new style and leaves the rest as it is: the sources and layers that were added to the
 * old one go over into the new one, each layer right above the one that it stood on.
 */
export function createStyleMerger() {
  let base: StyleSpecification | undefined;

  return (previous: StyleSpecification | undefined, next: StyleSpecification): StyleSpecification => {
    const [oldBase, old] = [base, previous];
    base = next;
    if (!oldBase || !old) return next;

    const isOwnSource = (id: string) => !(id in oldBase.sources) && !(id in next.sources);
    const ownSources = Object.entries(old.sources).filter(([id]) => isOwnSource(id));
    const sources = { ...next.sources, ...Object.fromEntries(ownSources) };

    const baseLayerIds = new Set([...oldBase.layers, ...next.layers].map(({ id }) => id));
    const layers = [...next.layers];
    old.layers.forEach((layer, index) => {
      if (baseLayerIds.has(layer.id) || ('source' in layer && !(layer.source in sources))) return;
      const below = layers.findIndex(({ id }) => id === old.layers[index - 1]?.id);
      layers.splice(below === -1 ? layers.length : below + 1, 0, layer);
    });
    return { ...next, sources, layers };
  };
}
