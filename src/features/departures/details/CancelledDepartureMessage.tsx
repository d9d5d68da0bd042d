/*
 * Shows the cancelled-departure text in an error box, translated at render; a11yLiveRegion is
 * passed on as given, and stays undefined when the caller omits it.
 */
import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { CancelledDepartureTexts } from '../CancelledDepartureTexts';

export function CancelledDepartureMessage({ a11yLiveRegion }: { a11yLiveRegion?: 'polite' | 'assertive' }) {
  const { t } = useTranslation();
  return (
    <MessageInfoBox
      type="error"
      message={t(CancelledDepartureTexts.message)}
      a11yLiveRegion={a11yLiveRegion}
    />
  );
}
