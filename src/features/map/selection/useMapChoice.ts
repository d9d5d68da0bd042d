import type { Feature } from 'geojson';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { PointFeature } from '@/core/map/types';
import type { MapItemKind } from '@/domain/mobility/mapItemKinds';
import type { MapViewRef } from '@/platform/map';
import { findEntityAtClick } from '../geometry/featuresAtClick';
import type { MapChoice, MapSelectionAction } from '../types';
import { isForButton } from './getDueSheet';
import { useMapSelectionAnalytics } from './useMapSelectionAnalytics';

type Press = Extract<MapSelectionAction, { source: 'map-click' }>;

interface Options {
  mapViewRef: RefObject<MapViewRef | null>;
  initialAction: MapSelectionAction;
  getKind: (feature: Feature) => MapItemKind | undefined;
  isRiding: boolean;
}

/**
 * What the traveller has chosen, as the one thing that it means. The last choice stays until the map has told what a
 * new press means, and answers that come late are dropped.
 */
export function useMapChoice({ mapViewRef, initialAction, getKind, isRiding }: Options) {
  const [choice, setChoice] = useState<MapChoice>({ action: initialAction });
  const [press, setPress] = useState<Press>();
  const { logMapSelection } = useMapSelectionAnalytics();

  const settle = (action?: MapSelectionAction, feature?: PointFeature) => {
    const kind = feature && getKind(feature);
    setPress(undefined);
    setChoice({ action, feature, kind });
    if (feature && kind) logMapSelection(feature, kind);
  };
  /** A press on the same thing again is a new choice, too. */
  const choose = (action?: MapSelectionAction) => {
    if (action?.source === 'map-click') setPress({ ...action });
    else settle(action, action?.source === 'map-item' ? action.feature : undefined);
  };

  const settlePress = useEffectEvent(settle);
  useEffect(() => {
    if (!press) return;
    let isCurrent = true;
    void findEntityAtClick(press.feature, mapViewRef).then((feature) => {
      if (isCurrent) settlePress(press, feature);
    });
    return () => {
      isCurrent = false;
    };
  }, [press, mapViewRef]);

  // On a ride nothing on the map is chosen, though its buttons can be used.
  if (isRiding && (press || (choice.action && !isForButton(choice.action)))) {
    setPress(undefined);
    setChoice({});
  }
  return { choice, isSettled: !press, choose };
}
