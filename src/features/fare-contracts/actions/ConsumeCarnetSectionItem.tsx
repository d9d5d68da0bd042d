import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { consumeCarnet } from '@/domain/ticketing/ticketingApi';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { useThemeContext } from '@/ui/theme';
import { TicketValid } from '@/ui/theme/icons/ticketing';
import { ActionSectionItem } from './ActionSectionItem';
import { type StartedTicket, StartSheet } from './StartSheet';

const texts = FareContractTexts.carnet;

/** Starts one of a carnet's journeys. */
export function ConsumeCarnetSectionItem({
  fareContractId,
  fareProductType,
  ...props
}: SectionItemProps & StartedTicket) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  return (
    <ActionSectionItem
      interactiveColor={theme.color.interactive[0]}
      testID="consumeCarnetButton"
      {...props}
      text={t(texts.activateCarnet)}
      svg={TicketValid}
      drawSheet={() => (
        <ConsumeCarnetBottomSheet fareContractId={fareContractId} fareProductType={fareProductType} />
      )}
    />
  );
}

const ConsumeCarnetBottomSheet = (ticket: StartedTicket) => (
  <StartSheet
    {...ticket}
    start={consumeCarnet}
    texts={{
      title: texts.bottomSheetTitle,
      description: texts.bottomSheetDescription,
      button: texts.activateCarnet,
      error: texts.genericError,
    }}
    eventName="Consumed carnet"
    failureName="error when consuming carnet"
  />
);
