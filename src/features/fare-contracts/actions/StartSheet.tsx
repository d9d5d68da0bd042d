import { useServerTimeReading } from '@/core/time/TimeContext';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { getAvailabilityStatus } from '@/domain/ticketing/getAvailabilityStatus';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { Confirm } from '@/ui/theme/icons/actions';
import { ActionSheet } from './ActionSheet';
import { useTicketAction } from './useTicketAction';

export interface StartedTicket {
  fareContractId: string;
  /** For analytics. */
  fareProductType?: string;
}

export type StartSheetProps = StartedTicket & {
  start: (fareContractId: string) => Promise<unknown>;
  texts: Record<'row' | 'title' | 'description' | 'button' | 'error' | 'done', TranslatedText>;
  eventName: string;
  failureName: string;
};

/** Makes a ticket valid from now on. */
export function StartSheet({ fareContractId, start, texts, ...action }: StartSheetProps) {
  const { t } = useTranslation();
  const { findFareContractById } = useTicketingContext();
  const fareContract = findFareContractById(fareContractId);
  const isValid = useServerTimeReading(
    (serverNow) => !!fareContract && getAvailabilityStatus(fareContract, serverNow).status === 'valid',
  );
  const { run, isRunning, hasEverFailed } = useTicketAction({
    ...action,
    id: fareContractId,
    request: start,
    hasHappened: isValid,
    doneText: texts.done,
  });
  return (
    <ActionSheet title={t(texts.title)}>
      {hasEverFailed ? (
        <MessageInfoBox type="error" message={t(texts.error)} a11yLiveRegion="polite" />
      ) : null}
      <Section>
        <GenericSectionItem type="spacious">
          <ThemeText>{t(texts.description)}</ThemeText>
        </GenericSectionItem>
      </Section>
      <Button
        expanded
        text={t(texts.button)}
        onPress={run}
        loading={isRunning}
        rightIcon={{ svg: Confirm }}
        testID="confirmButton"
      />
    </ActionSheet>
  );
}
