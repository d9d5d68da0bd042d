import { useMemo } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { FormFactor } from './enums';

/** The firms whose vehicles the map shows. */
export function useOperators() {
  const { mobilityOperators } = useFirestoreConfigurationContext();
  // Both functions change only with the operators themselves.
  return useMemo(
    () => ({
      mobilityOperators,
      /** Without a kind also those that the app does not show. */
      byFormFactor(formFactor?: FormFactor | FormFactor[]) {
        if (!formFactor) return mobilityOperators;
        const wanted: string[] = [formFactor].flat();
        return mobilityOperators
          .filter(({ showInApp }) => showInApp)
          .filter(
            ({ formFactors }) => wanted.length === 0 || formFactors.some((kind) => wanted.includes(kind)),
          )
          .sort((a, b) => a.name.localeCompare(b.name));
      },
      byId: (operatorId: string) => mobilityOperators.find(({ id }) => id === operatorId),
    }),
    [mobilityOperators],
  );
}
