import { z } from 'zod';
import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { getIfAny, post } from '@/core/api/requests';
import { mapList } from '@/core/configuration/mapWithSchema';
import { OperatorBenefitId } from '@/core/configuration/schemas/mobility';

const OperatorBenefits = z.object({ operator: z.string(), benefits: z.array(z.unknown()) });

/** Which benefits somebody has with each operator. What this app doesn't know yet is left out, and the rest counts. */
const readBenefits = (answer: unknown) =>
  (mapList(OperatorBenefits)(answer) ?? []).map(({ operator, benefits }) => ({
    operator,
    benefitIds: mapList(OperatorBenefitId)(benefits) ?? [],
  }));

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

/** The code that an operator's app gives a benefit for. It is good for one ride, and must not be kept or reported. */
export async function getValueCode(operatorId?: string): Promise<string | null> {
  if (!operatorId) return null;
  const options = { authWithIdToken: true, skipErrorLogging: isNotFound };
  const { code } = await post<{ code: unknown }>(`/mobility/code/${operatorId}`, {}, options);
  return code ? String(code) : null;
}
