import { useState } from 'react';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import { useSelectableUserProfiles } from '../selection/useSelectableUserProfiles';
import type { PurchaseSelection } from '../types';

export interface UserCountState {
  userProfilesWithCount: UserProfileWithCount[];
  addCount: (userTypeString: string) => void;
  removeCount: (userTypeString: string) => void;
}

/** All whom the product is sold to, with the numbers of the selection to begin with. */
export function useUserCountState({
  preassignedFareProduct,
  userProfilesWithCount,
}: PurchaseSelection): UserCountState {
  const userProfiles = useSelectableUserProfiles(preassignedFareProduct);
  const [counts, setCounts] = useState(() =>
    userProfiles.map((profile) => ({
      ...profile,
      count: userProfilesWithCount.find(({ id }) => id === profile.id)?.count ?? 0,
    })),
  );
  const change = (difference: number) => (userTypeString: string) =>
    setCounts((held) =>
      held.map((profile) =>
        profile.userTypeString === userTypeString
          ? { ...profile, count: Math.max(profile.count + difference, 0) }
          : profile,
      ),
    );
  return { userProfilesWithCount: counts, addCount: change(1), removeCount: change(-1) };
}
