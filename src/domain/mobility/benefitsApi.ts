import { z } from 'zod';
import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { getIfAny } from '@/core/api/requests';
import { OperatorBenefitId } from '@/core/configuration/schemas/mobility';

const OperatorBenefits = z.object({ operator: z.string(), benefits: z.array(z.unknown()) });

/** Which benefits somebody has with each operator. What this app doesn't know yet is left out, and the rest counts. */
function readBenefits(answer: unknown) {
  const entries = Array.isArray(answer) ? answer : [];
  return entries.flatMap((entry) => {
    const { data } = OperatorBenefits.safeParse(entry);
    if (!data) return [];
    const benefitIds = data.benefits.flatMap((id) => OperatorBenefitId.safeParse(id).data ?? []);
    return { operator: data.operator, benefitIds };
  });
}

/** What comes with a ticket, by the id of its fare product. */
export const getFareProductBenefits = async (fareProductRef: string, signal?: AbortSignal) =>
  readBenefits(await getIfAny(`/mobility/v1/benefits/${fareProductRef}`, { authWithIdToken: true, signal }));

const isNotFound = (failure: unknown) => getHttpErrorMetadata(failure).responseStatus === 404;

/** What the traveller's own tickets give right now. */
export async function getBenefitsForUser(signal?: AbortSignal) {
  try {
    const options = { authWithIdToken: true, skipErrorLogging: isNotFound, signal };
    return readBenefits(await getIfAny('/mobility/benefits', options));
  } catch (failure) {
    if (isNotFound(failure)) return [];
    throw failure;
  }
}
