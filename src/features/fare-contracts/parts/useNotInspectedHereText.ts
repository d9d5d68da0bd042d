import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';

/** What a screen reader says of tickets on a phone that doesn't count in inspection. */
export function useNotInspectedHereText() {
  const { t } = useTranslation();
  const { isInspectable, mobileTokenStatus } = useMobileTokenContext();
  // Nobody can tell yet: a good ticket must not be called invalid.
  const isKnown = mobileTokenStatus !== 'loading';
  return isKnown && !isInspectable
    ? t(FareContractTexts.fareContractInfo.noInspectionIconA11yLabel)
    : undefined;
}
