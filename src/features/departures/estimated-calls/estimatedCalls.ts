import { TransportSubmode } from '@/core/journey-planner/enums';
import type { Language, TranslatedText } from '@/core/translations/commons';
import { isDefined } from '@/core/utils/isDefined';
import { bookingStatusToMsgType, getBookingStatus } from '@/domain/transit/booking/booking';
import type { EstimatedCall } from '@/domain/transit/callTypes';
import { CancelledDepartureTexts } from '@/domain/transit/CancelledDepartureTexts';
import { getLineA11yLabel } from '@/domain/transit/lineNames';
import { getNoticesForEstimatedCall } from '@/domain/transit/notices';
import {
  getMsgTypeForMostCriticalSituationOrNotice,
  toMostCriticalStatus,
} from '@/domain/transit/situations/messageTypes';
import { SituationsTexts } from '@/domain/transit/SituationsTexts';
import { getTimeA11yLabel } from '@/domain/transit/timeLabel';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import type { MessageType } from '@/ui/components/messageTypeToIcon';

/** The one status that stands for all that is up with a departure at this moment. */
export function getMsgTypeForEstimatedCall(call: EstimatedCall) {
  const { situations, cancellation, bookingArrangements, aimedDepartureTime, serviceJourney } = call;
  const isRailReplacement = serviceJourney.transportSubmode === TransportSubmode.RailReplacementBus;
  const statuses: (MessageType | undefined)[] = [
    getMsgTypeForMostCriticalSituationOrNotice(situations, getNoticesForEstimatedCall(call), cancellation),
    bookingStatusToMsgType(getBookingStatus(bookingArrangements, aimedDepartureTime)),
    isRailReplacement ? 'warning' : undefined,
  ];
  return statuses.reduce(toMostCriticalStatus, undefined);
}

/** All that a row tells, for the ear. */
export function getLineAndTimeA11yLabel(
  call: EstimatedCall,
  t: (text: TranslatedText) => string,
  language: Language,
) {
  const { cancellation, destinationDisplay, serviceJourney } = call;
  const status = getMsgTypeForEstimatedCall(call);
  return [
    cancellation ? t(CancelledDepartureTexts.message) : undefined,
    getLineA11yLabel(destinationDisplay, serviceJourney.line.publicCode, t),
    status && status !== 'valid' ? t(SituationsTexts.a11yLabel[status]) : undefined,
    getTimeA11yLabel(call, t, language),
  ]
    .filter(isDefined)
    .join(screenReaderPause);
}
