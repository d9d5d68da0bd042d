import { post } from '@/core/api/requests';
import { toQueryString } from '@/core/api/toQueryString';

interface Enrollment {
  /** "ok" when the traveller is in. */
  status: string;
  groups?: string[];
}

/** Lets the customer into closed test groups. A code that nobody knows is refused with 422. */
export const enrollIntoBetaGroups = (inviteKey: string) =>
  post<Enrollment>(`/bff/v1/enrollment/group?${toQueryString({ inviteKey })}`, undefined, {
    authWithIdToken: true,
    skipErrorLogging: ({ response }) => response?.status === 422,
  });
