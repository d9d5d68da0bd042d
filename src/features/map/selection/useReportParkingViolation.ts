import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** Leads from a scooter's sheet to the report, and lets go of the scooter. */
export function useReportParkingViolation(letGo: () => void) {
  const { close } = useBottomSheetContext();
  const { logEvent } = useAnalyticsContext();
  return () => {
    close();
    letGo();
    logEvent('Mobility', 'Report parking violation clicked');
    openRoute('Root_ParkingViolationsSelectScreen');
  };
}
