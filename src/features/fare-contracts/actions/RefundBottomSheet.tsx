import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { refundFareContract } from '@/domain/ticketing/ticketingApi';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { FareContractState } from '@/domain/ticketing/types';
import { openPublishedUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { ActionSheet } from './ActionSheet';
import { useRefundOptionsQuery } from './useRefundOptionsQuery';
import { useTicketAction } from './useTicketAction';

export interface RefundedOrder {
  orderId: string;
  /** For analytics. */
  fareProductType?: string;
  state: FareContractState;
}

const texts = FareContractTexts.refund;

/** Asks whether the purchase is really to be undone. */
export function RefundBottomSheet({ orderId, fareProductType, state }: RefundedOrder) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { data: refundOptions, isLoading } = useRefundOptionsQuery(orderId, state);
  const { run, isRunning, isFailed } = useTicketAction({
    id: orderId,
    request: refundFareContract,
    hasHappened: useIsRefunded(orderId),
    doneText: texts.done,
    eventName: 'Ticket refunded',
    fareProductType,
    failureName: 'error when refunding fare contract',
  });
  return (
    <ActionSheet title={t(texts.bottomSheetTitle)}>
      <Section>
        <GenericSectionItem type="spacious">
          <ThemeText>{t(texts.bottomSheetDescription)}</ThemeText>
        </GenericSectionItem>
      </Section>
      {isFailed ? (
        <MessageInfoBox type="error" message={t(texts.genericError)} a11yLiveRegion="polite" />
      ) : null}
      <Button
        expanded
        text={t(texts.confirm)}
        onPress={run}
        interactiveColor={theme.color.interactive.destructive}
        disabled={!refundOptions?.is_refundable && !isLoading}
        loading={isRunning || isLoading}
        testID="confirmButton"
      />
      <RefundRulesButton />
    </ActionSheet>
  );
}

/** Tickets of the traveller's own, and those that they bought for others. */
function useIsRefunded(orderId: string) {
  const { fareContracts, sentFareContracts } = useTicketingContext();
  return [...fareContracts, ...sentFareContracts].some(
    (fareContract) => fareContract.orderId === orderId && fareContract.state === FareContractState.Refunded,
  );
}

function RefundRulesButton() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const url = useTextForLanguage(useFirestoreConfigurationContext().configurableLinks?.refundInfo);
  if (!url) return null;
  return (
    <Button
      expanded
      mode="tertiary"
      backgroundColor={theme.color.background.neutral[1]}
      text={t(texts.readMore)}
      accessibilityRole="link"
      accessibilityLabel={t(texts.readMoreA11yLabel)}
      rightIcon={{ svg: ExternalLink }}
      onPress={() => void openPublishedUrl(url).catch(notifyBugsnag)}
    />
  );
}
