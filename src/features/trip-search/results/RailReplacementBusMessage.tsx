import { TransportSubmode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { messageTypeToIcon } from '@/ui/components/messageTypeToIcon';
import { useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { RailReplacementBusMessageTexts } from './RailReplacementBusMessageTexts';

/** Warns of a trip on which a bus runs in place of the train. */
export function RailReplacementBusMessage({ tripPattern }: { tripPattern: TripPattern }) {
  const { t } = useTranslation();
  const { theme, themeName } = useThemeContext();
  const hasReplacementBus = tripPattern.legs.some(
    ({ transportSubmode }) => transportSubmode === TransportSubmode.RailReplacementBus,
  );
  if (!hasReplacementBus) return null;
  return (
    <ThemeIcon
      svg={messageTypeToIcon('warning', true, themeName)}
      style={{ marginLeft: theme.spacing.small }}
      accessibilityLabel={t(RailReplacementBusMessageTexts.tripIncludesRailReplacementBus)}
    />
  );
}
