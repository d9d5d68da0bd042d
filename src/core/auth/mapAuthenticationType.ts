import type { AuthUser } from '@/platform/firebase/auth';

/** Whoever has not logged in is "anonymous". */
export type AuthenticationType = 'phone' | 'anonymous' | 'none';

export function mapAuthenticationType(
  user: Pick<AuthUser, 'phoneNumber' | 'isAnonymous'> | undefined,
): AuthenticationType {
  if (user?.phoneNumber) return 'phone';
  return user?.isAnonymous ? 'anonymous' : 'none';
}
