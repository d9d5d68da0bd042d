import type { Feature, Position } from 'geojson';
import type { RefObject } from 'react';
import { useGeofencingZoneTextContent } from '@/features/mobility/zones/useGeofencingZoneTextContent';
import type { MapViewRef } from '@/platform/map';
import type { useSnackbar } from '@/ui/components/Snackbar';
import { getFeaturesAtClick } from '../geometry/featuresAtClick';
import { isFeatureGeofencingZone, isFeaturePoint, isQuayFeature } from '../geometry/mapFeatures';
import type { MapSelectionAction } from '../types';
import { getFeatureToSelect } from './featureWeight';

interface Options {
  mapViewRef: RefObject<MapViewRef | null>;
  /** Set while a press may mean a zone: then what lies under it decides. */
  isResolvedByFeatures: boolean;
  getWeight: (feature: Feature, pressed: Position) => number;
  ignoresQuays?: boolean;
  /** On a ride nothing but zones can be pressed. */
  isRiding?: boolean;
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
  isScooterChosen,
  onMapClick,
  snackbar: { showSnackbar, hideSnackbar },
}: Options) {
  const { getGeofencingZoneTextContent } = useGeofencingZoneTextContent();
  const explainZone = (zone?: Parameters<typeof getGeofencingZoneTextContent>[0]) =>
    showSnackbar({ textContent: getGeofencingZoneTextContent(zone), position: 'top' });

  return async (press: Feature) => {
    if (!isFeaturePoint(press)) return;
    if (!isResolvedByFeatures) return onMapClick({ source: 'map-click', feature: press });

    const features = await getFeaturesAtClick(press, mapViewRef);
    if (!features?.length) return;
    const pressed = press.geometry.coordinates;
    const feature = getFeatureToSelect(features, pressed, getWeight);
    hideSnackbar();
    if (ignoresQuays && isQuayFeature(feature) && !isRiding) return;

    if (isFeatureGeofencingZone(feature)) explainZone(feature.properties?.geofencingZoneCustomProps);
    else if (isRiding) return;
    else if (isFeaturePoint(feature)) onMapClick({ source: 'map-click', feature });
    else if (isScooterChosen) explainZone();
  };
}
