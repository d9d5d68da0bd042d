import { z } from 'zod';
import { readAnswer } from '@/core/api/readAnswer';
import { post } from '@/core/api/requests';
import { toQueryString } from '@/core/api/toQueryString';

const Enrollment = z.object({
  /** "ok" once the traveller has joined. */
  status: z.string(),
  groups: z.array(z.string()).default([]),
});

/** Lets the customer into closed test groups. A code that nobody knows is refused with 422. */
export async function enrollIntoBetaGroups(inviteKey: string) {
  const answer = await post(`/bff/v1/enrollment/group?${toQueryString({ inviteKey })}`, undefined, {
    authWithIdToken: true,
    skipErrorLogging: ({ response }) => response?.status === 422,
  });
  return readAnswer(Enrollment, answer);
}
