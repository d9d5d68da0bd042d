import { useId } from 'react';
import { useSingleMutation } from '@/core/api/useSingleMutation';
import { useAuthContext } from '@/core/auth/AuthContext';
import { getValueCode } from '@/domain/mobility/benefitsApi';

/** Gets a fresh code each time, with which an operator's app gives the traveller a benefit. */
export function useValueCodeMutation(operatorId: string) {
  const { userId } = useAuthContext();
  return useSingleMutation({
    // A sheet that is opened again may ask anew.
    mutationKey: ['mobilityValueCode', userId, operatorId, useId()],
    mutationFn: () => getValueCode(operatorId),
  });
}
