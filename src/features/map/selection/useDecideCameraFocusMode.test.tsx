import { act, renderHook } from '@testing-library/react';
import type { Feature } from 'geojson';
import { expect, test } from 'vitest';
import type { PointFeature } from '@/core/map/types';
import type { MapViewRef } from '@/platform/map';
import type { MapSelectionAction } from '../types';
import { getMapItemKind } from './mapItems';
import { useDecideCameraFocusMode } from './useDecideCameraFocusMode';
import { useMapChoice } from './useMapChoice';

const stopAt = (longitude: number): PointFeature => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [longitude, 62] },
  properties: { entityType: 'StopPlace', id: `${longitude}` },
});

test('a stop that the map finds late does not take the camera from a later press', async () => {
  const answers: ((features: Feature[]) => void)[] = [];
  const mapView = {
    getPointInView: async () => [0, 0],
    queryRenderedFeaturesAtPoint: () =>
      new Promise((resolve) => {
        answers.push((features) => resolve({ type: 'FeatureCollection', features }));
      }),
  } as unknown as MapViewRef;
  const mapViewRef = { current: mapView };
  const press = (longitude: number): MapSelectionAction => ({
    source: 'map-click',
    feature: stopAt(longitude),
  });

  const { result } = renderHook(() => {
    const { choice, isSettled, choose } = useMapChoice({
      mapViewRef,
      initialAction: { source: 'filters-button' },
      getKind: getMapItemKind,
      isRiding: false,
    });
    return { choose, focusMode: useDecideCameraFocusMode(isSettled ? choice : undefined) };
  });
  await act(async () => result.current.choose(press(1)));
  await act(async () => result.current.choose(press(2)));
  await act(async () => answers[1]!([stopAt(2)]));
  await act(async () => answers[0]!([stopAt(1)]));

  expect(result.current.focusMode).toEqual({ mode: 'entity', entityFeature: stopAt(2), zoomTo: false });
});
