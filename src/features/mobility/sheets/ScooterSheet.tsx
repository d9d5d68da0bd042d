import type { AutoSelectedMapItem } from '@/features/map/MapContext';
import { Scooter } from '@/ui/theme/icons/transportation';
import { FormFactor } from '../enums';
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
