import { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { Scooter } from '@/ui/theme/icons/transportation';
import { MobilityItemSheet } from './MobilityItemSheet';

export interface ScooterSheetProps {
  vehicleId: string;
  /** The operator's system, where the map knows it. */
  systemId?: string;
  onClose: () => void;
  onReportParkingViolation: () => void;
  onVehicleReceived?: (vehicle: AutoSelectedMapItem) => void;
  navigateSupportCallback: () => void;
  loginCallback: () => void;
  startOnboardingCallback: () => void;
}

export const ScooterSheet = ({ systemId, onClose }: ScooterSheetProps) => (
  <MobilityItemSheet formFactor={FormFactor.Scooter} icon={Scooter} systemId={systemId} onClose={onClose} />
);
