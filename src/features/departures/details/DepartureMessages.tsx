/*
 * Turns the details of a departure into messages, in two separate components. DepartureMessages
 * stacks what belongs to the departure itself in a fixed order: rail replacement, cancellation,
 * situations, notices. PublishedMessages describes the departure as rule variables instead and
 * hands them to GlobalMessage.
 */
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { TransportSubmode } from '@/core/journey-planner/enums';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { CancelledDepartureMessage } from '@/domain/transit/CancelledDepartureMessage';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';
import { SituationMessageBox } from '@/domain/transit/situations/SituationMessageBox';
import { canSellTicketsForSubMode } from '@/domain/transit/ticketsForLegs';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { DepartureDetailsData } from './departureDetails';

interface DepartureMessagesProps {
  data: DepartureDetailsData;
  /**
   * Left out counts as not cancelled.
   */
  isTripCancelled?: boolean;
}

/** What the traveller should know before they wait for this vehicle. */
export function DepartureMessages({ data, isTripCancelled }: DepartureMessagesProps) {
  // The messages do not exclude each other: a cancelled rail replacement bus gets the warning
  // first and the cancellation after it. A notice without text is skipped, as it would leave an
  // empty box.
  const { t } = useTranslation();
  return (
    <>
      {data.subMode === TransportSubmode.RailReplacementBus ? (
        <MessageInfoBox type="warning" message={t(TripDetailsTexts.messages.departureIsRailReplacementBus)} />
      ) : null}
      {isTripCancelled ? <CancelledDepartureMessage /> : null}
      {data.situations.map((situation) => (
        <SituationMessageBox key={situation.id} situation={situation} />
      ))}
      {data.notices.map(({ id, text }) =>
        text ? <MessageInfoBox key={id} type="info" message={text} /> : null,
      )}
    </>
  );
}

interface PublishedMessagesProps {
  data: DepartureDetailsData;
  boardingCall?: ServiceJourneyCall;
  alightingCall?: ServiceJourneyCall;
}

/**
 * Mode, submode and zones may be unknown. They become null before they are used as rule variables,
 * so undefined is not passed on for them.
 */
export function PublishedMessages({
  data: { mode, subMode },
  boardingCall,
  alightingCall,
}: PublishedMessagesProps) {
  const { enable_ticketing: ticketingEnabled } = useRemoteConfigContext();
  const { modesWeSellTicketsFor } = useFirestoreConfigurationContext();
  // Null means that there is no call or that its quay has no tariffZones. An empty list of zones
  // stays an empty list, so the two cases remain distinct. A quay in zones A and B gives the ids
  // of both, in that order.
  const getZoneIds = (call?: ServiceJourneyCall) => call?.quay.tariffZones?.map(({ id }) => id) ?? null;
  return (
    <GlobalMessage
      globalMessageContext={GlobalMessageContextEnum.appDepartureDetails}
      ruleVariables={{
        ticketingEnabled,
        canSellTicketsForDeparture: canSellTicketsForSubMode(subMode, modesWeSellTicketsFor),
        mode: mode ?? null,
        subMode: subMode ?? null,
        fromZones: getZoneIds(boardingCall),
        toZones: getZoneIds(alightingCall),
      }}
    />
  );
}
