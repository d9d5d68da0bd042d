import { useServerTimeReading } from '@/core/time/TimeContext';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { getShownPeriod } from '@/domain/ticketing/fareContractInfo';
import { useNonInspectableTokenWarning } from '@/domain/ticketing/tokenWarnings';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { InspectionSymbol } from '../inspection/InspectionSymbol';
import { formatValidityDuration } from '../parts/validityTimeText';
import { CompactTicketCard, type CompactTicketProps } from './CompactTicketCard';

/** A valid ticket where there is little room: how long it lasts, and whether this phone may show it in inspection. */
export function CompactFareContractInfo(props: CompactTicketProps) {
  const { fareContract } = props;
  const { fareProduct } = useFareProduct(fareContract);
  const tokenWarning = useNonInspectableTokenWarning();
  const isValid = useFareContractInfo(fareContract).validityStatus === 'valid';
  return (
    <CompactTicketCard
      {...props}
      title={tokenWarning ?? <TimeLeft fareContract={fareContract} />}
      symbol={isValid ? <InspectionSymbol preassignedFareProduct={fareProduct} /> : null}
    />
  );
}

/** Stands by itself, so that nothing else is drawn anew each second. */
function TimeLeft({ fareContract }: { fareContract: FareContract }) {
  const { t, language } = useTranslation();
  const { validTo } = getShownPeriod(fareContract);
  return useServerTimeReading((now) =>
    t(FareContractTexts.validityHeader.valid(formatValidityDuration(validTo - now, language, t))),
  );
}
