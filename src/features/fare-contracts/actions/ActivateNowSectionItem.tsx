import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { activateFareContractNow } from '@/domain/ticketing/ticketingApi';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { TicketValid } from '@/ui/theme/icons/ticketing';
import { ActionSectionItem } from './ActionSectionItem';
import { type StartedTicket, StartSheet } from './StartSheet';

const texts = FareContractTexts.activateNow;

/** Starts a ticket before its time. */
export function ActivateNowSectionItem({
  fareContractId,
  fareProductType,
  ...props
}: SectionItemProps & StartedTicket) {
  const { t } = useTranslation();
  return (
    <ActionSectionItem
      testID="activateNowButton"
      {...props}
      text={t(texts.startNow)}
      svg={TicketValid}
      drawSheet={() => (
        <ActivateNowBottomSheet fareContractId={fareContractId} fareProductType={fareProductType} />
      )}
    />
  );
}

const ActivateNowBottomSheet = (ticket: StartedTicket) => (
  <StartSheet
    {...ticket}
    start={activateFareContractNow}
    texts={{
      title: texts.bottomSheetTitle,
      description: texts.bottomSheetDescription,
      button: texts.confirm,
      error: texts.genericError,
    }}
    eventName="Activated fare contract ahead of time"
    failureName="error when activating fare contract ahead of time"
  />
);
