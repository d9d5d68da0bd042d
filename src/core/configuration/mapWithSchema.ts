import type { z } from 'zod';
import { isDefined } from '@/core/utils/isDefined';

// For what comes unchecked from afar. Each takes whatever there is, and gives nothing for what it can't use.

export const mapRecord =
  <Schema extends z.ZodType>(schema: Schema) =>
  (value: unknown): z.infer<Schema> | undefined =>
    schema.safeParse(value).data;

/** Leaves out the items that don't fit, so that one odd item doesn't empty a screen. */
export const mapList =
  <Schema extends z.ZodType>(schema: Schema) =>
  (value: unknown): z.infer<Schema>[] | undefined =>
    Array.isArray(value) ? value.map(mapRecord(schema)).filter(isDefined) : undefined;
