/*
 * Lets the user edit the stored map filter in a sheet and puts it to use only on confirmation. The
 * stored filter is read when the sheet opens, with a spinner until it is there, and changes then
 * gather in a draft. Confirming stores the draft, hands it to the owner and closes the sheet;
 * closing in another way drops the draft with the component.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import type { MapFilter } from '@/domain/mobility/types';
import { useUserMapFilters } from '@/domain/mobility/useUserMapFilters';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { MobilityFilters } from './MobilityFilters';

interface Props {
  onClose: () => void;
  onFilterChanged: (filter: MapFilter) => void;
}

export function MapFilterSheet({ onClose, onFilterChanged }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const { bottom } = useSafeAreaInsets();
  const { close } = useBottomSheetContext();
  const { getMapFilter, setMapFilter } = useUserMapFilters();
  // Stays as it was read, as the starting point for the switches, while filter below is the draft
  // that changes with them.
  const [loadedFilter, setLoadedFilter] = useState<MapFilter>();
  const [filter, setFilter] = useState<MapFilter>();

  useEffect(() => {
    // Turns false on unmount or before a new read, so that a late answer cannot set the state.
    let isCurrent = true;
    void getMapFilter().then((stored) => {
      if (!isCurrent) return;
      setLoadedFilter(stored);
      setFilter(stored);
    });
    return () => {
      isCurrent = false;
    };
  }, [getMapFilter]);

  // The switches take their starting values only when they mount, so they must not be drawn before
  // the stored filter is there.
  if (!loadedFilter || !filter) {
    return <Spinner size="large" style={{ marginBottom: Math.max(bottom, spacing.medium) }} />;
  }
  return (
    <BottomSheetContainer
      title={t(MapTexts.filters.bottomSheet.heading)}
      onClose={onClose}
      maxHeightValue={0.9}
    >
      <ScrollView style={styles.filters}>
        <MobilityFilters
          filter={loadedFilter.mobility}
          onFilterChanged={(mobility) => setFilter({ ...filter, mobility })}
        />
      </ScrollView>
      <FullScreenFooter>
        <Button
          expanded
          text={t(TripSearchTexts.filters.bottomSheet.use)}
          rightIcon={{ svg: Confirm }}
          onPress={() => {
            // Storing is not waited for. The owner gets the same draft directly, so the map can
            // follow at once.
            void setMapFilter(filter);
            onFilterChanged(filter);
            onClose();
            close();
          }}
          testID="confirmFilters"
        />
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  filters: { marginHorizontal: spacing.medium, marginBottom: spacing.medium },
}));
