/*
 * Draws the filter button of the map, which logs each press before passing it on and shows a
 * loading state for as long as its owner asks for it.
 */
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { Button } from '@/ui/components/Button';
import { useThemeContext } from '@/ui/theme';
import { Filter } from '@/ui/theme/icons/actions';

interface Props {
  onPress: () => void;
  /**
   * On the first map this is true while either the vehicles or the stations are loading.
   */
  isLoading: boolean;
}

/** The button that leads to the choice of vehicles on the map. */
export function MapFilter({ onPress, isLoading }: Props) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  const { logEvent } = useAnalyticsContext();
  return (
    <Button
      rightIcon={{ svg: Filter }}
      interactiveColor={color.interactive[2]}
      hasShadow
      loading={isLoading}
      onPress={() => {
        logEvent('Map', 'Filter button clicked');
        onPress();
      }}
      accessibilityLabel={t(MapTexts.filters.bottomSheet.heading)}
      style={{ marginBottom: spacing.small }}
      testID="mapFilter"
    />
  );
}
