import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import type { PointFeature } from '@/core/map/types';
import { MapItemKind } from '@/domain/mobility/mapItemKinds';
import { mapItems } from './mapItems';

export function useMapSelectionAnalytics() {
  const { logEvent } = useAnalyticsContext();
  const logMapSelection = (feature: PointFeature, kind: MapItemKind) => {
    const { event } = mapItems[kind];
    const id = kind === MapItemKind.StopPlace ? feature.id : feature.properties?.id;
    if (event) logEvent('Map', event, { id });
  };
  return { logMapSelection };
}
