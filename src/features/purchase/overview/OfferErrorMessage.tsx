import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { OfferErrorType } from '../types';

const texts = PurchaseOverviewTexts.errorMessageBox;

interface OfferErrorMessageProps {
  type: OfferErrorType;
  productName: string;
  retry: () => void;
}

/** Why there is no price. */
export function OfferErrorMessage({ type, productName, retry }: OfferErrorMessageProps) {
  const { t } = useTranslation();
  return type === 'not-available' ? (
    <MessageInfoBox
      type="warning"
      title={t(texts.productUnavailable.title(productName))}
      message={t(texts.productUnavailable.message)}
      a11yLiveRegion="polite"
    />
  ) : (
    <MessageInfoBox
      type="error"
      title={t(texts.title)}
      message={t(texts.message)}
      onPressConfig={{ text: t(dictionary.retry), action: retry }}
      a11yLiveRegion="polite"
    />
  );
}
