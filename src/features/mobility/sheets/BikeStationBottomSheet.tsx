import { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { Bicycle } from '@/ui/theme/icons/transportation';
import { MobilityItemSheet } from './MobilityItemSheet';

export interface StationSheetProps {
  stationId: string;
  systemId?: string;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  onStationReceived?: (station: AutoSelectedMapItem) => void;
}

export const BikeStationBottomSheet = ({ systemId, onClose }: StationSheetProps) => (
  <MobilityItemSheet formFactor={FormFactor.Bicycle} icon={Bicycle} systemId={systemId} onClose={onClose} />
);
