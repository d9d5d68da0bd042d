import { useTranslation } from '@/core/translations/commons';
import { useClockReading } from '@/core/utils/useClockReading';
import { bookingStatusToMsgType, getBookingStatus } from '@/domain/transit/booking/booking';
import type { GroupedDeparture } from '@/domain/transit/callTypes';
import { filterNotices } from '@/domain/transit/notices';
import {
  getMsgTypeForMostCriticalSituationOrNotice,
  toMostCriticalStatus,
} from '@/domain/transit/situations/messageTypes';
import { isValidDeparture } from '@/features/departures/departureValidity';
import { messageTypeToIcon } from '@/ui/components/messageTypeToIcon';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { RealtimeIcon } from '@/ui/components/RealtimeIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { formatTimeText } from './departureTimes';

interface DepartureTimeItemProps {
  departure: GroupedDeparture;
  onPress: () => void;
  testID: string;
}

/** One departure of a line as a chip: when it leaves, and whether something is up. Goes when it has left. */
export function DepartureTimeItem({ departure, onPress, testID }: DepartureTimeItemProps) {
  const { t, language } = useTranslation();
  const { themeName } = useThemeContext();
  const styles = useStyles();
  const { realtime, cancellation } = departure;
  const timeText = useClockReading(() =>
    isValidDeparture(departure) ? formatTimeText(departure.time, t, language) : undefined,
  );
  const messageType = useClockReading(() => getMessageType(departure));
  if (!timeText) return null;

  return (
    // Not for the keyboard either: the line above leads to the same place.
    <PressableOpacity onPress={onPress} tabIndex={-1} style={styles.chip} testID={testID}>
      {realtime && !cancellation ? <RealtimeIcon size="xSmall" /> : null}
      <ThemeText
        typography={cancellation ? 'body__primary--strike' : 'body__primary--bold'}
        style={styles.time}
      >
        {timeText}
      </ThemeText>
      {messageType ? (
        <ThemeIcon svg={messageTypeToIcon(messageType, true, themeName)} color={messageType} size="small" />
      ) : null}
    </PressableOpacity>
  );
}

const getMessageType = ({
  situations,
  notices,
  cancellation,
  bookingArrangements,
  aimedTime,
}: GroupedDeparture) =>
  toMostCriticalStatus(
    getMsgTypeForMostCriticalSituationOrNotice(situations, filterNotices(notices), cancellation),
    bookingStatusToMsgType(getBookingStatus(bookingArrangements, aimedTime)),
  );

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xSmall,
    padding: spacing.small,
    borderRadius: border.radius.small,
    backgroundColor: color.background.neutral[1].background,
  },
  time: { fontVariant: ['tabular-nums'] },
}));
