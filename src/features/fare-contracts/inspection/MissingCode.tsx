import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';

const texts = FareContractTexts.details.barcodeErrors.generic;

/** For a valid ticket that came without a code, while there is none of a travel token either. */
export function MissingCode() {
  const { t } = useTranslation();
  const { mobileTokenStatus, retry } = useMobileTokenContext();
  // Where tickets show only their own codes, a travel token would change nothing.
  const canRetry = mobileTokenStatus !== 'staticQr';
  return (
    <MessageInfoBox
      type="error"
      title={t(texts.title)}
      message={t(texts.text)}
      onPressConfig={canRetry ? { text: t(texts.retry), action: retry } : undefined}
      a11yLiveRegion="polite"
      style={{ flex: 1 }}
      testID="missingCode"
    />
  );
}
