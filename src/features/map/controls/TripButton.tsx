import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from '@/core/translations/commons';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useRide } from '@/domain/mobility/useRide';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Scooter } from '@/ui/theme/icons/transportation';
import { CentredMapButton } from './CentredMapButton';

/** Brings back the sheet of a trip, in which it can be ended once it runs. */
export function TripButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { startLoading, end } = MobilityTexts.trip.button;
  // It comes when the sheet is put away, and the screen reader goes on from there.
  const focusRef = useFocusOnLoad(useIsFocused());
  return (
    <CentredMapButton
      text={t(useRide()?.state === 'starting' ? startLoading : end)}
      icon={Scooter}
      onPress={onPress}
      ref={focusRef}
    />
  );
}
