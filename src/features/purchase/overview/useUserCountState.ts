import { useState } from 'react';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import { findProductForAll } from '../selection/selectionRules';
import { useProductGroup } from '../selection/useProductGroup';
import { useSelectableUserProfiles } from '../selection/useSelectableUserProfiles';
import type { PurchaseSelection } from '../types';

export interface UserCountState {
  userProfilesWithCount: UserProfileWithCount[];
  addCount: (userTypeString: string) => void;
  removeCount: (userTypeString: string) => void;
}

/** All whom the product is sold to, with the numbers of the selection to begin with. */
export function useUserCountState(selection: PurchaseSelection): UserCountState {
  const products = useProductGroup(selection);
  const userProfiles = useSelectableUserProfiles(products);
  const [counts, setCounts] = useState(() =>
    userProfiles.map((profile) => ({
      ...profile,
      count: selection.userProfilesWithCount.find(({ id }) => id === profile.id)?.count ?? 0,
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

  const isForSeveral = selection.fareProductTypeConfig.configuration.travellerSelectionMode === 'multiple';
  const travellers = counts.filter(({ count }) => count > 0);
  return {
    // They travel on one ticket.
    userProfilesWithCount: counts.filter(
      (profile) => !isForSeveral || findProductForAll(products, [...travellers, profile]),
    ),
    addCount: change(1),
    removeCount: change(-1),
  };
}
