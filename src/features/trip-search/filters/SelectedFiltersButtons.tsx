/*
 * Shows one small button that sums up the choice of transport modes, and nothing while that choice
 * is missing or the default. It reads only the transport modes, so other filters don't make it
 * appear.
 */
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { Bus } from '@/ui/theme/icons/transportation';
import { type FiltersSelection, areDefaultFiltersSelected } from './filtersSelection';

interface SelectedFiltersButtonsProps {
  filtersSelection: FiltersSelection;
  /**
   * Called by a press anywhere on the button; the closing cross is just its right icon, not a
   * control of its own.
   */
  resetTransportModes: () => void;
}

/** Says that some means of transport are left out, and takes them back in when pressed. */
export function SelectedFiltersButtons({
  filtersSelection: { transportModes },
  resetTransportModes,
}: SelectedFiltersButtonsProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  if (!transportModes || areDefaultFiltersSelected(transportModes)) return null;

  // The text takes the chosen and the total number: with three of five modes selected, it is built
  // from 3 and 5.
  const selected = transportModes.filter((mode) => mode.selected).length;
  const texts = TripSearchTexts.filters.selection;
  const text = t(texts.transportModes(selected, transportModes.length));
  return (
    <Button
      {...accessibilityProps({
        role: 'button',
        label: t(texts.a11yLabelPrefix) + text,
        hint: t(texts.a11yHint),
      })}
      active
      type="small"
      text={text}
      leftIcon={{ svg: Bus }}
      rightIcon={{ svg: Close }}
      interactiveColor={theme.color.interactive[0]}
      onPress={resetTransportModes}
      testID="selectedFilterButton"
    />
  );
}
