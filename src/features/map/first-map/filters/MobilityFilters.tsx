/*
 * Shows a filter for each kind of vehicle whose feature toggle is on, and joins their separate
 * changes into one mobility filter. Each change is merged into the state held here and passed up
 * as a whole, so the owner never has to combine parts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { FormFactor } from '@/domain/mobility/enums';
import type { MobilityFilter } from '@/domain/mobility/types';
import { StyleSheet } from '@/ui/theme';
import { Bicycle, Car, Scooter } from '@/ui/theme/icons/transportation';
import { FormFactorFilter } from './FormFactorFilter';

interface Props {
  filter: MobilityFilter;
  onFilterChanged: (filter: MobilityFilter) => void;
}

/** The choice for each kind of vehicle that the map can show. */
export function MobilityFilters({ filter: initialFilter, onFilterChanged }: Props) {
  const styles = useStyles();
  const { isVehiclesInMapEnabled, isCityBikesInMapEnabled, isCarSharingInMapEnabled } =
    useFeatureTogglesContext();
  // Takes the prop on the first render only; a later change of it does not reach this state.
  const [filter, setFilter] = useState(initialFilter);

  const kinds = [
    { formFactor: FormFactor.Scooter, icon: Scooter, isShown: isVehiclesInMapEnabled },
    { formFactor: FormFactor.Bicycle, icon: Bicycle, isShown: isCityBikesInMapEnabled },
    { formFactor: FormFactor.Car, icon: Car, isShown: isCarSharingInMapEnabled },
  ];
  return (
    <View style={styles.kinds}>
      {kinds
        .filter(({ isShown }) => isShown)
        .map(({ formFactor, icon }) => (
          <FormFactorFilter
            key={formFactor}
            formFactor={formFactor}
            icon={icon}
            initialFilter={initialFilter[formFactor]}
            onFilterChange={(operatorFilter) => {
              // Replaces the entry of one kind and keeps the others. A change for scooters leaves
              // the entry for cars as it was, even while cars are hidden by their toggle.
              const changed = { ...filter, [formFactor]: operatorFilter };
              setFilter(changed);
              onFilterChanged(changed);
            }}
          />
        ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ kinds: { gap: spacing.small } }));
