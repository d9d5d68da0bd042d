import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import { useFetchOnBehalfOfAccountsQuery } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import { useIsSentToOthers } from '@/domain/ticketing/ownership';
import type { FareContract } from '@/domain/ticketing/types';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useGetPhoneByAccountIdQuery } from './useGetPhoneByAccountIdQuery';

/** Whom the traveller gave the ticket to, by the name that they saved, once their phone number is known. */
export function SentToPhoneNumberMessageBox({
  fc,
  style,
}: {
  fc: FareContract;
  style?: StyleProp<ViewStyle>;
}) {
  const { t } = useTranslation();
  const isSentToOthers = useIsSentToOthers()(fc);
  const { data: phoneNumber } = useGetPhoneByAccountIdQuery(
    isSentToOthers ? fc.customerAccountId : undefined,
  );
  const { data: recipients } = useFetchOnBehalfOfAccountsQuery({ enabled: !!phoneNumber });
  if (!phoneNumber) return null;
  const recipient = recipients?.find((saved) => saved.phoneNumber === phoneNumber);
  return (
    <MessageInfoBox
      type="warning"
      message={t(FareContractTexts.details.sentTo(recipient?.name || formatPhoneNumber(phoneNumber)))}
      style={style}
    />
  );
}
