/*
 * Gathers the notices that concern the trip as a whole: a short wait, a global message for this
 * screen and a failed update. Each is decided on its own, so they can appear together, in that
 * order. The global message is given facts about the legs as rule variables, while the other two
 * are chosen here.
 */
import { getHttpErrorType } from '@/core/api/httpErrors';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { isDefined } from '@/core/utils/isDefined';
import { hasShortWaitTime, hasShortWaitTimeAndNotGuaranteedCorrespondence } from '@/domain/transit/legTimes';
import { hasLegsWeCantSellTicketsFor, withinZoneIds } from '@/domain/transit/ticketsForLegs';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';

/** What the traveller should know of the trip as a whole. */
export function TripMessages({ tripPattern, error }: { tripPattern: TripPattern; error: unknown }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  // Passed on as a rule variable only; the flag does not hide anything in this component.
  const { enable_ticketing: ticketingEnabled } = useRemoteConfigContext();
  const { modesWeSellTicketsFor } = useFirestoreConfigurationContext();
  // The rule variables list one mode per leg, repeats included, but submodes only where a leg has
  // one. A bus leg with a submode and a foot leg without give two modes and one submode, so the
  // lists must not be paired by index.
  const { legs } = tripPattern;
  const { shortTime, correspondenceNotGuaranteed } = TripDetailsTexts.messages;
  // Appended to the short wait text, so it is seen only when that box is shown.
  const warning = hasShortWaitTimeAndNotGuaranteedCorrespondence(legs) ? t(correspondenceNotGuaranteed) : '';
  return (
    <>
      {hasShortWaitTime(legs) ? <MessageInfoBox type="info" message={`${t(shortTime)} ${warning}`} /> : null}
      <GlobalMessage
        globalMessageContext={GlobalMessageContextEnum.appTripDetails}
        textColor={theme.color.background.neutral[0]}
        ruleVariables={{
          ticketingEnabled,
          hasLegsWeCantSellTicketsFor: hasLegsWeCantSellTicketsFor(tripPattern, modesWeSellTicketsFor),
          modes: legs.map(({ mode }) => mode),
          subModes: legs.map(({ transportSubmode }) => transportSubmode).filter(isDefined),
          withinZoneIds: withinZoneIds(legs),
        }}
      />
      {error ? <UpdateError error={error} /> : null}
    </>
  );
}

function UpdateError({ error }: { error: unknown }) {
  const { t } = useTranslation();
  const { errorNetwork, errorDefault } = TripDetailsTexts.messages;
  // A lost connection and a timeout share the network text; every other error type gets the
  // default one.
  const isOffline = ['network-error', 'timeout'].includes(getHttpErrorType(error));
  // One string serves both the announcement and the box, so what is heard matches what is read.
  const message = t(isOffline ? errorNetwork : errorDefault);
  return (
    <>
      <ScreenReaderAnnouncement message={message} />
      <MessageInfoBox type="warning" message={message} />
    </>
  );
}
