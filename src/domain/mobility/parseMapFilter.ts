import { z } from 'zod';
import { FormFactor } from './enums';
import type { MapFilter } from './types';

const MapFilterSchema = z.object({
  mobility: z.partialRecord(
    z.enum(FormFactor),
    z.object({ showAll: z.boolean().default(false), operators: z.array(z.string()).default([]) }),
  ),
});

/** Reads a stored filter. One that is broken in any part shows nothing. */
export function parseMapFilter(text: string): MapFilter {
  try {
    return MapFilterSchema.parse(JSON.parse(text));
  } catch {
    return { mobility: {} };
  }
}
