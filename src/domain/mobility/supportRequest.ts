import { z } from 'zod';
import { isValidEmail } from '@/core/utils/isValidEmail';
import { toE164PhoneNumber } from '@/core/utils/phoneNumbers';
import { SupportType } from './enums';

export const MAX_SUPPORT_COMMENT_LENGTH = 1000;

/** From the fields of a form to what the operator is told. Problems stand at the field that has them. */
const ContactInformation = z
  .object({
    phonePrefix: z.string().optional(),
    phoneNumber: z.string().optional(),
    email: z.string().optional(),
  })
  .transform(({ phonePrefix, phoneNumber, email }, { addIssue }) => {
    const hasPhone = Boolean(phonePrefix && phoneNumber);
    const phone = hasPhone ? toE164PhoneNumber(phonePrefix!, phoneNumber!) : undefined;
    if (!hasPhone && !email) addIssue({ code: 'custom', message: 'No contact information' });
    if (hasPhone && !phone)
      addIssue({ code: 'custom', path: ['phoneNumber'], message: 'Not a phone number' });
    if (email && !isValidEmail(email)) {
      addIssue({ code: 'custom', path: ['email'], message: 'Not an e-mail address' });
    }
    return { phone, email: email || undefined };
  });

const Coordinates = z.object({
  longitude: z.number().min(-180).max(180),
  latitude: z.number().min(-90).max(90),
});

/** What a traveller asks a scooter's operator for help with. */
export const SendSupportRequestBodySchema = z.object({
  bookingId: z.uuid().optional(),
  assetId: z.string().optional(),
  supportType: z.enum(SupportType),
  contactInformationEndUser: ContactInformation,
  comment: z.string().max(MAX_SUPPORT_COMMENT_LENGTH).optional(),
  place: z.object({ coordinates: Coordinates, name: z.string().optional() }).optional(),
});
/** As a form holds it. */
export type SupportRequestInput = z.input<typeof SendSupportRequestBodySchema>;
/** As it is sent. */
export type SendSupportRequestBody = z.output<typeof SendSupportRequestBodySchema>;
