import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import { useFetchOnBehalfOfAccountsQuery } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import type { TicketRecipient } from '@/domain/ticketing/types';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { spellOut } from '@/ui/accessibility/spellOut';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { Spinner } from '@/ui/components/Spinner';
import { type ContrastColor, useThemeContext } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { OnBehalfOfTexts as texts } from './OnBehalfOfTexts';
import { useDeleteRecipientMutation } from './useDeleteRecipientMutation';

interface ExistingRecipientsListProps {
  recipient?: TicketRecipient;
  onSelect: (recipient?: TicketRecipient) => void;
  onEmptyRecipients: () => void;
  onDelete: () => void;
  themeColor: ContrastColor;
}

/** Those whom the traveller has saved. */
export function ExistingRecipientsList({
  recipient,
  onSelect,
  onEmptyRecipients,
  onDelete,
  themeColor,
}: ExistingRecipientsListProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const {
    data: recipients,
    isPending,
    isError,
    refetch,
  } = useFetchOnBehalfOfAccountsQuery({ enabled: true });
  const { deleteRecipient, hasFailed, activeDeletions } = useDeleteRecipientMutation(() => {
    animateNextChange();
    onDelete();
  });

  const isEmpty = recipients?.length === 0;
  const reportEmpty = useEffectEvent(onEmptyRecipients);
  useEffect(() => {
    if (isEmpty) reportEmpty();
  }, [isEmpty]);

  function askToDelete({ accountId, name = '' }: TicketRecipient) {
    if (accountId === recipient?.accountId) onSelect(undefined);
    destructiveAlert({
      alertTitleString: t(texts.deleteAlert.title(name)),
      alertMessageString: t(texts.deleteAlert.message),
      cancelAlertString: t(dictionary.cancel),
      confirmAlertString: t(dictionary.remove),
      destructiveArrowFunction: () => deleteRecipient(accountId),
    });
  }

  const DeleteInRed: Drawing = (props) => (
    <Delete {...props} fill={theme.color.status.error.primary.background} />
  );

  if (isPending) return <Spinner size="large" color={themeColor.foreground.primary} />;
  return (
    <>
      {isError ? (
        <MessageInfoBox
          type="error"
          message={t(texts.errors.fetch_recipients_failed)}
          onPressConfig={{ text: t(dictionary.retry), action: refetch }}
          a11yLiveRegion="polite"
        />
      ) : null}
      {hasFailed ? (
        <MessageInfoBox
          type="error"
          message={t(texts.errors.delete_recipient_failed)}
          a11yLiveRegion="polite"
        />
      ) : null}
      {recipients && !isEmpty ? (
        <RadioGroupSection
          items={recipients}
          keyExtractor={({ accountId }) => accountId}
          itemToText={({ name = '' }) => name}
          itemToSubtext={({ phoneNumber }) => formatPhoneNumber(phoneNumber)}
          itemToA11yLabel={({ name, phoneNumber }) => name + screenReaderPause + spellOut(phoneNumber)}
          itemToRightAction={(item) => ({
            icon: DeleteInRed,
            accessibilityLabel: `${t(dictionary.remove)} ${item.name}`,
            onPress: () => askToDelete(item),
            isLoading: activeDeletions.includes(item.accountId),
          })}
          selected={recipient}
          onSelect={(item) => {
            if (!activeDeletions.includes(item.accountId)) onSelect(item);
          }}
        />
      ) : null}
    </>
  );
}
