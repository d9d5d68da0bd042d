import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Qr } from '@/ui/theme/icons/ticketing';
import { CentredMapButton } from './CentredMapButton';

/** Reads the code on a scooter. */
export function ScanButton({ onPressCallback }: { onPressCallback: () => void }) {
  const { t } = useTranslation();
  const { close } = useBottomSheetContext();
  const { logEvent } = useAnalyticsContext();
  const scan = () => {
    close();
    logEvent('Map', 'Scan');
    openRoute('Root_ScanQrCodeScreen');
    onPressCallback();
  };
  return <CentredMapButton text={t(MapTexts.qr.scan)} icon={Qr} onPress={scan} />;
}
