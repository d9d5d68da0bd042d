import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { PurchaseConfirmationTexts } from './PurchaseConfirmationTexts';

const READING_MS = 2 * ONE_SECOND_MS;

/** Whether the price has changed so lately that nobody can have read it. The screen reader tells the new one. */
export function useIsPriceNew(totalPrice: number) {
  const { t, language } = useTranslation();
  const [readPrice, setReadPrice] = useState(totalPrice);
  if (readPrice === 0 && totalPrice > 0) setReadPrice(totalPrice);
  const isNew = totalPrice !== readPrice;

  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setReadPrice(totalPrice), READING_MS);
    return () => clearTimeout(timer);
  }, [isNew, totalPrice]);

  const { title } = PurchaseConfirmationTexts.totalCost;
  useScreenReaderAnnouncement(`${t(title)} ${formatNumberToString(totalPrice, language)} kr`, isNew);
  return isNew;
}
