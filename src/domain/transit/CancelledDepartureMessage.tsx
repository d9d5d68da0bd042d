import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBox, type MessageInfoBoxProps } from '@/ui/components/MessageInfoBox';
import { CancelledDepartureTexts } from './CancelledDepartureTexts';

export function CancelledDepartureMessage(
  props: Partial<Pick<MessageInfoBoxProps, 'a11yLiveRegion' | 'focusRef'>>,
) {
  const { t } = useTranslation();
  return <MessageInfoBox type="error" message={t(CancelledDepartureTexts.message)} {...props} />;
}
