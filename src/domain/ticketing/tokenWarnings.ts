import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';

const texts = FareContractTexts.warning;

/** What to bring when tickets are inspected on something else than this phone. */
export const useNonInspectableTokenWarning = () =>
  useTokenWarning(texts.travelCardAsToken, texts.anotherMobileAsToken);

/** The same, for whoever is about to buy a ticket. */
export const useOtherDeviceIsInspectableWarning = () =>
  useTokenWarning(texts.tcardIsInspectableWarning, texts.anotherPhoneIsInspectableWarning);

function useTokenWarning(
  travelCardWarning: typeof texts.travelCardAsToken,
  getPhoneWarning: typeof texts.anotherMobileAsToken,
) {
  const { t } = useTranslation();
  const { mobileTokenStatus, tokens } = useMobileTokenContext();
  if (mobileTokenStatus === 'error') return t(texts.errorWithToken);
  if (mobileTokenStatus !== 'success-not-inspectable') return;
  const inspected = tokens.find(({ isInspectable }) => isInspectable);
  if (inspected?.type === 'travel-card') return t(travelCardWarning);
  return t(getPhoneWarning(inspected?.name || t(texts.unnamedDevice)));
}
