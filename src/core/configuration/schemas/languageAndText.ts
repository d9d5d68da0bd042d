import { z } from 'zod';

/** A text in one language. */
export const LanguageAndTextType = z.union([
  z.object({ lang: z.string(), value: z.string() }),
  z.object({ language: z.string().optional(), value: z.string().optional() }),
]);
export type LanguageAndTextType = z.infer<typeof LanguageAndTextType>;

/** The same text in several languages. One without its text is left out. */
export const LanguageAndTextTypeArray = z
  .array(LanguageAndTextType)
  .transform((texts) => texts.filter(({ value }) => value));
export type LanguageAndTextTypeArray = z.infer<typeof LanguageAndTextTypeArray>;

export const NonEmptyTexts = LanguageAndTextTypeArray.refine((texts) => texts.length > 0, 'No text');

/** A text whose languages are all known. */
export const TextsByLanguage = z.array(z.object({ lang: z.string(), value: z.string() }));
