import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useGetSignedTokenQuery } from '@/domain/mobile-token/useGetSignedTokenQuery';
import type { FareContract, ValidityStatus } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { CodeBox } from './CodeBox';
import { StaticCode } from './StaticCode';
import { useCode } from './useCode';
import { useScreenBrightnessIncrease } from './useScreenBrightnessIncrease';

interface BarcodeProps {
  validityStatus: ValidityStatus;
  fc: FareContract;
}

/** What a traveller holds up to an inspector. */
export function Barcode({ validityStatus, fc }: BarcodeProps) {
  useScreenBrightnessIncrease();
  const { mobileTokenStatus } = useMobileTokenContext();
  if (validityStatus !== 'valid') return null;
  switch (mobileTokenStatus) {
    case 'success-and-inspectable':
      return <MobileTokenAztec fc={fc} />;
    case 'fallback':
      return <StaticCode kind="aztec" fc={fc} />;
    case 'staticQr':
      return <StaticCode kind="qr" fc={fc} />;
    case 'loading':
    case 'error':
    case 'success-not-inspectable':
      return null;
  }
}

/** The code of this phone's travel token, or the ticket's own when that can't be signed. */
function MobileTokenAztec({ fc }: { fc: FareContract }) {
  const { t } = useTranslation();
  const { data: signedToken, isFetched, failureCount } = useGetSignedTokenQuery();
  const svg = useCode('aztec', signedToken);
  const isSigning = !isFetched && failureCount === 0;
  if (!signedToken && !isSigning) return <StaticCode kind="aztec" fc={fc} />;
  if (!svg) return <CodeBox size="wide" />;
  const label = t(FareContractTexts.details.barcodeA11yLabel);
  return (
    <View {...accessibilityProps({ isGrouped: true, role: 'image', label })} testID="mobileTokenBarcode">
      <CodeBox svg={svg} size="wide" />
    </View>
  );
}
