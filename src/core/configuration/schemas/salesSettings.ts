import { z } from 'zod';
import { findPaymentType } from '@/core/payment/PaymentType';
import { TransportSubmodeType } from './transportModes';

// The app reads single fields of these.

const PaymentTypeNames = z.array(z.string().refine(findPaymentType, 'No payment type'));

export const PaymentTypes = z.object({ app: PaymentTypeNames.optional(), web: PaymentTypeNames.optional() });
export type PaymentTypes = z.infer<typeof PaymentTypes>;

export const OfferSearchMode = z.enum(['zone', 'stop-place']);
export type OfferSearchMode = z.infer<typeof OfferSearchMode>;

export const LoginMethod = z.enum(['otp', 'email', 'vipps']);
export type LoginMethod = z.infer<typeof LoginMethod>;

export const Other = z.object({
  vatPercent: z.number(),
  enableTokenToggleRestrictions: z.boolean().optional(),
  contactPhoneNumber: z
    .string()
    .regex(/^\+\d{2,17}$/)
    .optional(),
  enableNynorsk: z.boolean().optional(),
  tokenToggleMaxLimit: z.number().optional(),
  travelcardNumberLength: z.number().default(16),
  modesWeSellTicketsFor: z.array(TransportSubmodeType).optional(),
  nextMorningUtcTimestamp: z
    .string()
    .regex(/^\d\d:\d\d$/)
    .default('04:00'),
  defaultFocusPoint: z.object({ lat: z.number(), lon: z.number() }).optional(),
  defaultTariffZone: z.string().optional(),
  defaultOfferSearchMode: OfferSearchMode.optional(),
  disabledLoginMethods: z
    .object({ app: z.array(LoginMethod).optional(), web: z.array(LoginMethod).optional() })
    .optional(),
});
export type Other = z.infer<typeof Other>;

const ConsentText = z.object({ nob: z.string(), en: z.string().optional(), nno: z.string().optional() });

export const Consent = z.object({
  id: z.number(),
  title: ConsentText,
  description: ConsentText.optional(),
});
export type Consent = z.infer<typeof Consent>;

export const Consents = z.object({ consents: z.array(Consent) });
export type Consents = z.infer<typeof Consents>;
