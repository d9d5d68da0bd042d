import { findReferenceDataById, getReferenceDataName } from '@/core/configuration/referenceData';
import type { UserProfile } from '@/core/configuration/types';
import type { Language } from '@/core/translations/commons';
import type { UserProfileWithCount } from './types';

/** Counts the travellers of each category. Unknown categories are left out. */
export const mapToUserProfilesWithCount = (
  userProfileRefs: string[],
  userProfiles: UserProfile[],
): UserProfileWithCount[] =>
  [...new Set(userProfileRefs)].flatMap((ref) => {
    const profile = findReferenceDataById(userProfiles, ref);
    return profile ? { ...profile, count: userProfileRefs.filter((other) => other === ref).length } : [];
  });

/** "2 Voksen" */
export const userProfileCountAndName = (profile: UserProfileWithCount, language: Language) =>
  `${profile.count} ${getReferenceDataName(profile, language)}`;
