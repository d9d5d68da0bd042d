import { FormFactor } from '@/domain/mobility/enums';
import { Car } from '@/ui/theme/icons/transportation';
import type { StationSheetProps } from './BikeStationBottomSheet';
import { MobilityItemSheet } from './MobilityItemSheet';

export const CarSharingStationBottomSheet = ({ systemId, onClose }: StationSheetProps) => (
  <MobilityItemSheet formFactor={FormFactor.Car} icon={Car} systemId={systemId} onClose={onClose} />
);
