import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTranslation } from '@/core/translations/commons';
import { isDefined } from '@/core/utils/isDefined';
import { mapToUserProfilesWithCount, userProfileCountAndName } from './travellers';
import type { FareContract } from './types';

/** "2 Voksen" and "1 Barn", or the name of the one whom the ticket is for. */
export function useTravellerTexts({ travelRights }: FareContract) {
  const { language } = useTranslation();
  const { userProfiles } = useFirestoreConfigurationContext();
  const travelerName = travelRights[0]?.travelerName;
  if (travelerName) return [travelerName];
  const refs = travelRights.map(({ userProfileRef }) => userProfileRef).filter(isDefined);
  return mapToUserProfilesWithCount(refs, userProfiles).map((profile) =>
    userProfileCountAndName(profile, language),
  );
}
