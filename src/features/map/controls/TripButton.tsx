import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from '@/core/translations/commons';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Scooter } from '@/ui/theme/icons/transportation';
import { CentredMapButton } from './CentredMapButton';

/** Brings back the sheet of a running trip, in which it can be ended. */
export function TripButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // It comes when the sheet is put away, and the screen reader goes on from there.
  const focusRef = useFocusOnLoad(useIsFocused());
  return (
    <CentredMapButton
      text={t(MobilityTexts.trip.button.end)}
      icon={Scooter}
      onPress={onPress}
      ref={focusRef}
    />
  );
}
