import { SendSupportRequestBodySchema, type SupportRequestInput } from '@/domain/mobility/supportRequest';

const CONTACT = 'contactInformationEndUser';

/** Which fields of the form are in order, and what is sent once all are. */
export function validateSchema(requestBody: SupportRequestInput) {
  const { success, data, error } = SendSupportRequestBodySchema.safeParse(requestBody);
  const problems = new Set(error?.issues.map(({ path }) => path.join('.')));
  return {
    isCommentValid: !problems.has('comment'),
    isPhoneNumberValid: !problems.has(`${CONTACT}.phoneNumber`),
    isEmailValid: !problems.has(`${CONTACT}.email`),
    isContactInfoPresent: !problems.has(CONTACT),
    isAllInputValid: success,
    validatedRequestBody: data,
  };
}
