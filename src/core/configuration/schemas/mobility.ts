import { z } from 'zod';
import { LanguageAndTextTypeArray, NonEmptyTexts } from './languageAndText';

const titleAndDescription = z.object({ title: NonEmptyTexts, description: NonEmptyTexts });

/** What operators are configured for. The vehicles on the map come in more forms. */
export const FormFactor = z.enum(['SCOOTER', 'BICYCLE', 'CAR']);
export type FormFactor = z.infer<typeof FormFactor>;

const FormFactors = z.array(FormFactor).nonempty();

export const OperatorBenefitId = z.enum(['free-unlock', 'free-use', 'single-unlock']);
export type OperatorBenefitId = z.infer<typeof OperatorBenefitId>;

/** What holders of a ticket get from an operator. */
export const OperatorBenefit = z.object({
  id: OperatorBenefitId,
  imageWhenActive: z.string().optional(),
  headingWhenActive: LanguageAndTextTypeArray.optional(),
  descriptionWhenActive: LanguageAndTextTypeArray,
  imageWhenNotActive: z.string().optional(),
  headingWhenNotActive: LanguageAndTextTypeArray.optional(),
  descriptionWhenNotActive: LanguageAndTextTypeArray,
  callToAction: z.object({ url: z.string(), name: LanguageAndTextTypeArray.optional() }),
  ticketDescription: LanguageAndTextTypeArray.optional(),
  formFactors: FormFactors,
});
export type OperatorBenefit = z.infer<typeof OperatorBenefit>;

/** Laid out as in Entur's mobility API. */
const BrandAssets = z.object({
  brandLastModified: z.iso.date(),
  brandTermsUrl: z.url().optional(),
  brandImageUrl: z.string(),
  brandImageUrlDark: z.string().optional(),
  color: z.string().optional(),
});

/** Who rents out scooters, bicycles or cars. */
export const MobilityOperator = z.object({
  id: z.string().nonempty(),
  name: z.string().nonempty(),
  showInApp: z.boolean().default(false),
  formFactors: FormFactors,
  benefits: z.array(OperatorBenefit).default([]),
  brandAssets: BrandAssets.optional(),
  isDeepIntegrationEnabled: z.boolean().default(false),
});
export type MobilityOperator = z.infer<typeof MobilityOperator>;

export const ScooterFaq = z.object({ id: z.string(), ...titleAndDescription.shape });
export type ScooterFaq = z.infer<typeof ScooterFaq>;

export const ScooterConsentLine = z.object({
  id: z.string().nonempty(),
  illustration: z.string().optional(),
  description: NonEmptyTexts,
});
export type ScooterConsentLine = z.infer<typeof ScooterConsentLine>;

/** What bonus points buy. */
export const BonusProduct = z.object({
  id: z.string().nonempty(),
  isActive: z.boolean(),
  operatorId: z.string().nonempty(),
  formFactors: FormFactors,
  price: z.object({ amount: z.int().positive(), currencyCode: z.literal('ORV_BONUS_POINT') }),
  paymentDescription: NonEmptyTexts,
  productDescription: titleAndDescription,
});
export type BonusProduct = z.infer<typeof BonusProduct>;

export const BonusTexts = z.object({ howBonusWorks: titleAndDescription });
export type BonusTexts = z.infer<typeof BonusTexts>;
