import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { type ProfileDetails, getProfile } from './profileApi';

export const getProfileQueryKey = 'getProfile';

/** The customer's name and e-mail address. `onSuccess` runs anew for each new function, so callers keep theirs. */
export function useProfileQuery(onSuccess?: (details: ProfileDetails) => void) {
  const { userId, authStatus } = useAuthContext();
  const query = useQuery({
    queryKey: [getProfileQueryKey, userId],
    queryFn: getProfile,
    enabled: authStatus === 'authenticated',
  });
  const { status, data } = query;

  useEffect(() => {
    if (status === 'success') onSuccess?.(data);
  }, [status, data, onSuccess]);

  return query;
}
