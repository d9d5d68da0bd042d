import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTranslation } from '@/core/translations/commons';
import { getParsedPrefixAndPhoneNumber } from '@/core/utils/phoneNumbers';
import { SupportType } from '@/domain/mobility/enums';
import { sendSupportRequest } from '@/domain/mobility/mobilityApi';
import type { SendSupportRequestBody, SupportRequestInput } from '@/domain/mobility/types';
import { useProfileQuery } from '@/domain/profile/useProfileQuery';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { validateSchema } from './validateSchema';

type Contact = SupportRequestInput['contactInformationEndUser'];

/** What the form to a scooter's operator holds, and how it is sent. It is about a vehicle or about a booking. */
export function useScooterContactFormController(
  operatorId: string,
  assetId: string | undefined,
  bookingId: string | undefined,
  onSuccess: () => void,
) {
  const [form, setForm] = useState({ supportType: SupportType.OTHER as SupportType, comment: '' });
  const { contact, changeContact } = useContact();
  const [showError, setShowError] = useState(false);
  const { mutate, status: supportRequestStatus } = useSendSupportRequestMutation(operatorId);

  const requestBody: SupportRequestInput = { ...form, contactInformationEndUser: contact };
  const { validatedRequestBody, ...validity } = validateSchema(requestBody);

  const onSubmit = () => {
    setShowError(true);
    if (!validatedRequestBody) return;
    const coordinates = getCurrentCoordinatesGlobal();
    const place = coordinates && { coordinates };
    mutate({ ...validatedRequestBody, assetId, bookingId, place }, { onSuccess });
  };

  return {
    requestBody,
    changeForm: (changes: Partial<typeof form>) => setForm((held) => ({ ...held, ...changes })),
    changeContact,
    ...validity,
    onSubmit,
    showError,
    supportRequestStatus,
  };
}

/** The traveller's own number and address, until others are typed. */
function useContact() {
  const { phoneNumber } = useAuthContext();
  const { data: profile } = useProfileQuery();
  const [typed, setTyped] = useState<Contact>({});
  const own = getParsedPrefixAndPhoneNumber(phoneNumber);
  return {
    contact: {
      phonePrefix: own.prefix ?? '47',
      phoneNumber: own.phoneNumber ?? '',
      email: profile?.email ?? '',
      ...typed,
    },
    changeContact: (changes: Contact) => setTyped((held) => ({ ...held, ...changes })),
  };
}

function useSendSupportRequestMutation(operatorId: string) {
  const { language } = useTranslation();
  return useMutation({
    mutationFn: (body: SendSupportRequestBody) => sendSupportRequest(body, language, operatorId),
  });
}
