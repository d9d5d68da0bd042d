import { z } from 'zod';
import { hasStatus } from '@/core/api/httpErrors';
import { listOfWhatFits, readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';
import { OperatorBenefitId } from '@/core/configuration/schemas/mobility';

const isKnown = (id: unknown): id is OperatorBenefitId => OperatorBenefitId.safeParse(id).success;

/** A benefit that this app doesn't know yet is left out, and the rest counts. */
const OperatorBenefits = z
  .object({ operator: z.string(), benefits: z.array(z.unknown()) })
  .transform(({ operator, benefits }) => ({ operator, benefitIds: benefits.filter(isKnown) }));

/** Which benefits somebody has with each operator. */
const readBenefits = (answer: unknown) => readAnswer(listOfWhatFits(OperatorBenefits), answer ?? []);

/** What comes with a ticket, by the id of its fare product. */
export const getFareProductBenefits = async (fareProductRef: string, signal?: AbortSignal) =>
  readBenefits(await get(`/mobility/v1/benefits/${fareProductRef}`, { authWithIdToken: true, signal }));

const isNotFound = (failure: unknown) => hasStatus(failure, 404);

/** What the traveller's own tickets give right now. */
export async function getBenefitsForUser(signal?: AbortSignal) {
  try {
    const options = { authWithIdToken: true, skipErrorLogging: isNotFound, signal };
    return readBenefits(await get('/mobility/benefits', options));
  } catch (failure) {
    if (isNotFound(failure)) return [];
    throw failure;
  }
}

const ValueCode = z.object({ code: z.union([z.string().min(1), z.number()]).transform(String) });

/** The code that an operator's app gives a benefit for. It is good for one ride, and must not be kept or reported. */
export async function getValueCode(operatorId: string) {
  const options = { authWithIdToken: true, skipErrorLogging: isNotFound };
  return readAnswer(ValueCode, await post(`/mobility/code/${operatorId}`, {}, options)).code;
}
