import { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { Bicycle } from '@/ui/theme/icons/transportation';
import { MobilityItemSheet } from './MobilityItemSheet';

interface BicycleSheetProps {
  vehicleId: string;
  systemId?: string;
  onClose: () => void;
  onVehicleReceived?: (vehicle: AutoSelectedMapItem) => void;
}

export const BicycleSheet = ({ systemId, onClose }: BicycleSheetProps) => (
  <MobilityItemSheet formFactor={FormFactor.Bicycle} icon={Bicycle} systemId={systemId} onClose={onClose} />
);
