import type { Feature } from 'geojson';
import { useMemo } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { type MapItemKind, getMapItemKind } from './getMapItemKind';

const ACTIONS: Partial<Record<MapItemKind, string>> = {
  stopPlace: 'Stop place selected',
  bikeStation: 'City bike station selected',
  carStation: 'Car sharing station selected',
  scooter: 'Scooter selected',
  bicycle: 'Bike selected',
};

export function useMapSelectionAnalytics() {
  const analytics = useAnalyticsContext();
  const { isMapV2Enabled } = useFeatureTogglesContext();
  // Effects of the map depend on the record.
  return useMemo(() => {
    const { logEvent } = analytics;
    const logMapSelection = (feature: Feature) => {
      const kind = getMapItemKind(feature, isMapV2Enabled);
      const action = kind && ACTIONS[kind];
      if (action) logEvent('Map', action, { id: kind === 'stopPlace' ? feature.id : feature.properties?.id });
    };
    return { logMapSelection, logEvent };
  }, [analytics, isMapV2Enabled]);
}
