import { useTranslation } from '@/core/translations/commons';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { TicketValid } from '@/ui/theme/icons/ticketing';
import { ActionSectionItem } from './ActionSectionItem';
import { type StartSheetProps, type StartedTicket, StartSheet } from './StartSheet';

export type StartSectionItemProps = SectionItemProps & StartedTicket;

type Props = StartSectionItemProps & { testID: string; sheet: Omit<StartSheetProps, keyof StartedTicket> };

/** The way to make a ticket valid from now on. */
export function StartSectionItem({ fareContractId, fareProductType, sheet, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <ActionSectionItem
      {...props}
      text={t(sheet.texts.row)}
      svg={TicketValid}
      drawSheet={() => (
        <StartSheet {...sheet} fareContractId={fareContractId} fareProductType={fareProductType} />
      )}
    />
  );
}
