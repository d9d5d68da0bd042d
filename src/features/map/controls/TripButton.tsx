import { useTranslation } from '@/core/translations/commons';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { Scooter } from '@/ui/theme/icons/transportation';
import { CentredMapButton } from './CentredMapButton';

/** Brings back the sheet of a running trip, in which it can be ended. */
export function TripButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return <CentredMapButton text={t(MobilityTexts.trip.button.end)} icon={Scooter} onPress={onPress} />;
}
