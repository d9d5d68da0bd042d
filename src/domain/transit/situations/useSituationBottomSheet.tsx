import type { RefObject } from 'react';
import type { View } from 'react-native';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { Situation } from '../callTypes';
import { SituationBottomSheet } from './SituationBottomSheet';

export function useSituationBottomSheet({ onCloseFocusRef }: { onCloseFocusRef: RefObject<View | null> }) {
  const { open } = useBottomSheetContext();
  return {
    openSituation: (situation: Situation) =>
      open(() => <SituationBottomSheet situation={situation} />, onCloseFocusRef),
  };
}
