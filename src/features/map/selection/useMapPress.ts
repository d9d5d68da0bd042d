import type { Feature, Position } from 'geojson';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import { useGeofencingZoneTextContent } from '@/features/mobility/zones/useGeofencingZoneTextContent';
import type { MapViewRef } from '@/platform/map';
import type { useSnackbar } from '@/ui/components/Snackbar';
import { getFeaturesAtClick } from '../geometry/featuresAtClick';
import { isFeatureGeofencingZone, isFeaturePoint, isQuayFeature } from '../geometry/mapFeatures';
import type { MapChoice, MapSelectionAction } from '../types';
import { getFeatureToSelect } from './featureWeight';

interface Options {
  mapViewRef: RefObject<MapViewRef | null>;
  /** Set while a press may mean a zone: then what lies under it decides. */
  isResolvedByFeatures: boolean;
  getWeight: (feature: Feature, pressed: Position) => number;
  ignoresQuays?: boolean;
  /** On a ride nothing but zones can be pressed. */
  isRiding?: boolean;
  choice: MapChoice;
  isScooterChosen: boolean;
  onMapClick: (action: MapSelectionAction) => void;
  snackbar: Pick<ReturnType<typeof useSnackbar>, 'showSnackbar' | 'hideSnackbar'>;
}

/** Takes a press on the map itself: it chooses something, or asks what is allowed there. */
export function useMapPress({
  mapViewRef,
  isResolvedByFeatures,
  getWeight,
  ignoresQuays = false,
  isRiding = false,
  choice,
  isScooterChosen,
  onMapClick,
  snackbar: { showSnackbar, hideSnackbar },
}: Options) {
  const { getGeofencingZoneTextContent } = useGeofencingZoneTextContent();
  const explainZone = (zone?: Parameters<typeof getGeofencingZoneTextContent>[0]) =>
    showSnackbar({ textContent: getGeofencingZoneTextContent(zone), position: 'top' });

  const latestPress = useRef<Feature>(undefined);
  // What has been chosen meanwhile counts more than the map's late answer to a press.
  useLayoutEffect(() => {
    latestPress.current = undefined;
  }, [choice]);

  return async (press: Feature) => {
    if (!isFeaturePoint(press)) return;
    if (!isResolvedByFeatures) return onMapClick({ source: 'map-click', feature: press });

    latestPress.current = press;
    const features = await getFeaturesAtClick(press, mapViewRef);
    if (!features?.length || latestPress.current !== press) return;
    const pressed = press.geometry.coordinates;
    const feature = getFeatureToSelect(features, pressed, getWeight);
    hideSnackbar();
    if (ignoresQuays && isQuayFeature(feature) && !isRiding) return;

    if (isFeatureGeofencingZone(feature)) explainZone(feature.properties?.geofencingZoneCustomProps);
    else if (isRiding) return;
    else if (isFeaturePoint(feature)) onMapClick({ source: 'map-item', feature });
    else if (isScooterChosen) explainZone();
  };
}
