import type { z } from 'zod';
import { listOfWhatFits, orElse } from '@/core/api/readAnswer';

// For documents. Each takes whatever there is, and gives nothing for what it can't use, which is reported.

export const mapRecord =
  <Schema extends z.ZodType>(schema: Schema) =>
  (value: unknown): z.infer<Schema> | undefined =>
    orElse(schema.optional(), undefined).parse(value);

/** Leaves out the items that don't fit, so that one odd item doesn't empty a screen. */
export const mapList = <Schema extends z.ZodType>(schema: Schema) => mapRecord(listOfWhatFits(schema));
