import type { Feature, Point } from 'geojson';
import { type PropsWithChildren, createContext, useContext, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { ShmoBookingState } from './enums';
import { type SharedItemKind, getFormFactor } from './mapItemKinds';

/** A sheet that another screen wants the map to open. */
export interface AutoSelectRequest {
  type: SharedItemKind;
  /** Of the vehicle or station; for a finished trip, of the booking. */
  id: string;
  shmoBookingState?: ShmoBookingState;
}

/** The loaded vehicle or station of such a sheet. */
export interface AutoSelectedMapItem {
  id: string;
  lat: number;
  lon: number;
  system: { id: string };
}

interface AutoSelected {
  request?: AutoSelectRequest;
  item?: AutoSelectedMapItem;
}

export interface MapContextState {
  bottomSheetToAutoSelect?: AutoSelectRequest;
  setBottomSheetToAutoSelect: (request?: AutoSelectRequest) => void;
  bottomSheetCurrentlyAutoSelected?: AutoSelectRequest;
  setBottomSheetCurrentlyAutoSelected: (request?: AutoSelectRequest) => void;
  setAutoSelectedMapItem: (item?: AutoSelectedMapItem) => void;
  autoSelectedFeature?: Feature<Point>;
}

const MapContext = createContext<MapContextState | undefined>(undefined);

/** Lets other screens ask the map to open a vehicle's, a station's or a finished trip's sheet. */
export function MapContextProvider({ children }: PropsWithChildren) {
  const [bottomSheetToAutoSelect, setBottomSheetToAutoSelect] = useState<AutoSelectRequest>();
  const [selected, setSelected] = useState<AutoSelected>({});

  const { userId, authenticationType } = useAuthContext();
  const [owner, setOwner] = useState({ userId, authenticationType });
  // For a moment nobody may be known.
  if (userId && userId !== owner.userId) {
    setOwner({ userId, authenticationType });
    setSelected({});
    // A scanned scooter still waits for whoever logs in to rent it.
    if (owner.authenticationType === 'phone') setBottomSheetToAutoSelect(undefined);
  }

  const state: MapContextState = {
    bottomSheetToAutoSelect,
    setBottomSheetToAutoSelect,
    bottomSheetCurrentlyAutoSelected: selected.request,
    // The item belongs to its sheet: it goes with it, and the next sheet brings its own.
    setBottomSheetCurrentlyAutoSelected: (request) => setSelected({ request }),
    setAutoSelectedMapItem: (item) => setSelected((held) => ({ ...held, item })),
    autoSelectedFeature: toFeature(selected),
  };
  return <MapContext value={state}>{children}</MapContext>;
}

export function useMapContext() {
  const state = useContext(MapContext);
  if (!state) throw new Error('useMapState must be used within a MapContextProvider');
  return state;
}

/** The item as the map's own vehicle features are. */
function toFeature({ request, item }: AutoSelected): Feature<Point> | undefined {
  if (!request || !item?.id) return undefined;
  return {
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [item.lon, item.lat] },
    properties: {
      id: item.id,
      system_id: item.system.id,
      count: 1,
      vehicle_type_form_factor: getFormFactor(request.type),
    },
  };
}
