import { useEffect } from 'react';
import { FirebaseAuthIdHeaderName } from '@/core/api/requestHeaders';
import { useIntercomMetadata } from '@/core/utils/useIntercomMetadata';
import type { AuthState } from './authReducer';
import { mapAuthenticationType } from './mapAuthenticationType';

/** Lets the customer service see who writes to them. */
export function useUpdateIntercomOnUserChange({ user }: AuthState) {
  const { updateMetadata } = useIntercomMetadata();

  useEffect(() => {
    updateMetadata({
      [FirebaseAuthIdHeaderName]: user?.uid,
      'Orv-Auth-Type': mapAuthenticationType(user),
    });
  }, [user, updateMetadata]);
}
