import { useIsFocused } from '@react-navigation/native';
import {
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import type { PointFeature } from '@/core/map/types';
import type { MobilityFilter } from '@/domain/mobility/types';
import type { MapViewRef } from '@/platform/map';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { MapFilterSheet } from '../filters/MapFilterSheet';
import { findEntityAtClick } from '../geometry/featuresAtClick';
import type { MapSelectionAction } from '../types';
import { ExternalRealtimeMapSheet } from './ExternalRealtimeMapSheet';
import { getMapItemKind } from './getMapItemKind';
import { MapItemSheet, type MapNavigation } from './MapItemSheet';
import { useMapSelectionAnalytics } from './useMapSelectionAnalytics';
import { useReportParkingViolation } from './useReportParkingViolation';

/** What a map view is given, as far as its sheets use it. */
export interface SelectionMapProps extends MapNavigation {
  vehicles?: { onFilterChange: (filter: MobilityFilter) => void };
  stations?: { onFilterChange: (filter: MobilityFilter) => void };
}

/** A choice together with the thing on the map that it turned out to mean. */
interface Resolved {
  selection?: MapSelectionAction;
  feature?: PointFeature;
}

/** Opens the sheet that belongs to the traveller's choice. */
export function useUpdateBottomSheetWhenSelectedEntityChanges(
  mapProps: SelectionMapProps,
  distance: number | undefined,
  selection: MapSelectionAction | undefined,
  mapViewRef: RefObject<MapViewRef | null>,
  onClose: () => void,
  isRiding: boolean,
) {
  const resolved = useResolvedSelection(selection, mapViewRef);
  const isFocused = useIsFocused();
  const { isMapV2Enabled } = useFeatureTogglesContext();
  const { open, close } = useBottomSheetContext();
  const { logEvent } = useMapSelectionAnalytics();

  const onReportParkingViolation = useReportParkingViolation(onClose);
  const [closedSheets, setClosedSheets] = useState(0);
  /** Over a trip's sheet, which comes back after it. */
  const openOver = (sheet: ReactNode) =>
    open(() => <WithEnd onEnd={() => setClosedSheets((count) => count + 1)}>{sheet}</WithEnd>);

  const updateSheet = ({ selection: chosen, feature }: Resolved) => {
    if (chosen?.source === 'filters-button') {
      const onFilterChanged = (filter: { mobility: MobilityFilter }) => {
        logEvent('Map', 'Filter changed', { filter });
        mapProps.vehicles?.onFilterChange(filter.mobility);
        mapProps.stations?.onFilterChange(filter.mobility);
      };
      return openOver(<MapFilterSheet onClose={onClose} onFilterChanged={onFilterChanged} />);
    }
    if (chosen?.source === 'external-map-button') {
      return openOver(<ExternalRealtimeMapSheet url={chosen.url} onClose={onClose} />);
    }
    // The sheet belongs to the trip.
    if (isRiding) return;
    const kind = feature && getMapItemKind(feature, isMapV2Enabled);
    if (!kind) return close();
    open(
      () => (
        <MapItemSheet
          key={feature.properties?.id}
          kind={kind}
          feature={feature}
          distance={distance}
          navigation={mapProps}
          onClose={onClose}
          closeSheet={close}
          onReportParkingViolation={onReportParkingViolation}
        />
      ),
      undefined,
      false,
    );
  };

  // Before the next frame: the press is answered while the map still draws the new pin.
  useLayoutEffect(() => {
    if (isFocused) updateSheet(resolved);
    // A sheet that the traveller has put away comes back only with a new choice, or on return to the map.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [resolved, distance, isFocused]);

  return { selectedFeature: resolved.feature, closedSheets };
}

/** Tells when a sheet is gone, in whichever way it was closed. */
function WithEnd({ onEnd, children }: PropsWithChildren<{ onEnd: () => void }>) {
  const end = useEffectEvent(onEnd);
  useEffect(() => () => end(), []);
  return children;
}

/** The last choice stays until the map has told what a new press means; answers that come late are dropped. */
function useResolvedSelection(
  selection: MapSelectionAction | undefined,
  mapViewRef: RefObject<MapViewRef | null>,
) {
  const [resolved, setResolved] = useState<Resolved>({});
  const { logMapSelection } = useMapSelectionAnalytics();

  if (selection !== resolved.selection && selection?.source !== 'map-click') {
    setResolved({ selection, feature: selection?.source === 'map-item' ? selection.feature : undefined });
  }

  useEffect(() => {
    if (selection?.source !== 'map-click') return;
    let isCurrent = true;
    void findEntityAtClick(selection.feature, mapViewRef).then((feature) => {
      if (isCurrent) setResolved({ selection, feature });
    });
    return () => {
      isCurrent = false;
    };
  }, [selection, mapViewRef]);

  const { feature } = resolved;
  useEffect(() => {
    if (feature) logMapSelection(feature);
    // oxlint-disable-next-line react/exhaustive-deps
  }, [resolved]);

  return resolved;
}
