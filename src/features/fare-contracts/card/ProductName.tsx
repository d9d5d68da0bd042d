import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { ThemeText } from '@/ui/components/ThemeText';

/** What was bought, if the operator still knows it. */
export function ProductName({ fc }: { fc: FareContract }) {
  const { language } = useTranslation();
  const { fareProduct } = useFareProduct(fc);
  return fareProduct ? (
    <ThemeText typography="body__secondary--bold" color="secondary" style={{ textAlign: 'center' }}>
      {getReferenceDataName(fareProduct, language)}
    </ThemeText>
  ) : null;
}
