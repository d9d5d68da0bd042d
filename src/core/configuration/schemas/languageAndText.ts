import { z } from 'zod';

/** A text in one language. */
export const LanguageAndTextType = z.union([
  z.object({ lang: z.string(), value: z.string() }),
  z.object({ language: z.string().optional(), value: z.string().optional() }),
]);
export type LanguageAndTextType = z.infer<typeof LanguageAndTextType>;

/** The same text in several languages. */
export const LanguageAndTextTypeArray = z.array(LanguageAndTextType);
export type LanguageAndTextTypeArray = z.infer<typeof LanguageAndTextTypeArray>;

export const NonEmptyTexts = LanguageAndTextTypeArray.nonempty();
