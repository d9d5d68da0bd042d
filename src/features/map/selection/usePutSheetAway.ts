import { useMapContext } from '@/domain/mobility/MapContext';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** Closes a sheet that nothing on the map was pressed for, and lets go of what it told of. */
export function usePutSheetAway() {
  const { close } = useBottomSheetContext();
  const { setBottomSheetCurrentlyAutoSelected } = useMapContext();
  return () => {
    setBottomSheetCurrentlyAutoSelected(undefined);
    close();
  };
}
