import { FormFactor } from '@/domain/mobility/enums';
import { Scooter } from '@/ui/theme/icons/transportation';
import { MobilityItemSheet } from './MobilityItemSheet';

interface FinishedScooterSheetProps {
  bookingId: string;
  onClose: () => void;
  navigateSupportCallback: (operatorId: string, bookingId: string) => void;
}

export const FinishedScooterSheet = ({ onClose }: FinishedScooterSheetProps) => (
  <MobilityItemSheet formFactor={FormFactor.Scooter} icon={Scooter} onClose={onClose} />
);
