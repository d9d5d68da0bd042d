import { useIsFocused, useNavigation } from '@react-navigation/native';
import {
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { type AutoSelectRequest, useMapContext } from '@/domain/mobility/MapContext';
import type { Ride } from '@/domain/mobility/ride';
import { useRide } from '@/domain/mobility/useRide';
import { useFreshActiveBooking } from '@/features/mobility/trip/useFreshActiveBooking';
import type { CameraRef } from '@/platform/map';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { MapChoice, MapNavigation } from '../types';
import { ExternalRealtimeMapSheet } from './ExternalRealtimeMapSheet';
import { type DueSheet, type Situation, getDueSheet, isTripEnd } from './getDueSheet';
import { mapItems } from './mapItems';
import { RequestedSheet } from './RequestedSheet';
import { RideSheet } from './RideSheet';
import { useFlightToTraveller } from './useFlightToTraveller';
import { useReportParkingViolation } from './useReportParkingViolation';

/** What a map view is given, as far as its sheets use it. */
export interface SheetMapProps extends MapNavigation {
  /** For a map whose vehicles can be filtered. */
  drawFilterSheet?: (onClose: () => void) => ReactNode;
}

interface Options {
  mapProps: SheetMapProps;
  mapCameraRef: RefObject<CameraRef | null>;
  /** Missing where no map is drawn. */
  choice?: MapChoice;
  /** To what is chosen, in metres on foot. */
  distance?: number;
  /** Ends what is chosen. */
  letGo: () => void;
  /** The screen reader goes on from there after a sheet that another screen has asked for. */
  returnFocusRef?: RefObject<View | null>;
}

/**
 * Opens the sheet that is due at the map. Once the traveller has put a trip's sheet away, `showTrip` brings it back.
 * For a trip that may not have begun it opens a sheet of its own.
 */
export function useMapSheet({ mapProps, mapCameraRef, choice, distance, letGo, returnFocusRef }: Options) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isFocusedAndActive = useIsFocusedAndActive();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { open, close, isOpen } = useBottomSheetContext();
  const { bottomSheetToAutoSelect, setBottomSheetToAutoSelect, setBottomSheetCurrentlyAutoSelected } =
    useMapContext();
  const onReportParkingViolation = useReportParkingViolation(letGo);
  const flyToTraveller = useFlightToTraveller(mapCameraRef);
  const [closedButtonSheets, setClosedButtonSheets] = useState(0);
  useFreshActiveBooking(isFocusedAndActive);
  const ride = useRide();

  const openBesideMap = (sheet: ReactNode, focusRef?: RefObject<View | null>) =>
    open(() => sheet, focusRef, false);

  const openRequested = (request: AutoSelectRequest) => {
    setBottomSheetCurrentlyAutoSelected(request);
    setBottomSheetToAutoSelect(undefined);
    if (isTripEnd(request) && !isShmoDeepIntegrationEnabled) return;
    openBesideMap(
      <RequestedSheet
        key={request.id}
        request={request}
        mapCameraRef={mapCameraRef}
        onReportParkingViolation={onReportParkingViolation}
      />,
      returnFocusRef,
    );
  };

  const openRide = (shown: Ride) => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    setBottomSheetToAutoSelect(undefined);
    openBesideMap(
      <RideSheet
        key={shown.state === 'running' ? shown.booking.bookingId : shown.state}
        ride={shown}
        isAtMap={navigation.isFocused}
        beforePhoto={letGo}
        onOpen={flyToTraveller}
      />,
    );
  };

  const openDue = (due: DueSheet) => {
    switch (due.of) {
      case 'request':
        return openRequested(due.request);
      case 'trip':
        return openRide({ state: 'running', booking: due.trip });
      case 'button': {
        const { action } = due;
        return open(() => (
          <WithEnd onEnd={() => setClosedButtonSheets((count) => count + 1)}>
            {action.source === 'filters-button' ? (
              mapProps.drawFilterSheet?.(letGo)
            ) : (
              <ExternalRealtimeMapSheet url={action.url} onClose={letGo} />
            )}
          </WithEnd>
        ));
      }
      case 'item': {
        const { Sheet } = mapItems[due.kind];
        const { id } = due.feature.properties ?? {};
        return openBesideMap(
          <Sheet
            key={id}
            id={id}
            feature={due.feature}
            distance={distance}
            navigation={mapProps}
            onClose={letGo}
            closeSheet={close}
            navigateSupportCallback={close}
            onReportParkingViolation={onReportParkingViolation}
          />,
        );
      }
      case 'nothing':
        return close();
    }
  };

  const last = useRef<Situation>({ closedButtonSheets });
  // Before the next frame: a press is answered while the map still draws the new pin.
  useLayoutEffect(() => {
    const situation: Situation = {
      request: isFocusedAndActive ? bottomSheetToAutoSelect : undefined,
      trip: isFocusedAndActive && ride?.state === 'running' ? ride.booking : undefined,
      closedButtonSheets,
      choice: isFocused ? choice : undefined,
      distance,
    };
    const due = getDueSheet(situation, last.current);
    last.current = situation;
    if (due) openDue(due);
  });

  return { showTrip: ride && !isOpen() ? () => openRide(ride) : undefined };
}

/** Tells when a sheet is gone, in whichever way it was closed. */
function WithEnd({ onEnd, children }: PropsWithChildren<{ onEnd: () => void }>) {
  const end = useEffectEvent(onEnd);
  useEffect(() => () => end(), []);
  return children;
}
