import type { z } from 'zod';
import type { HarborSchema } from './harborsApi';

export type Harbor = z.infer<typeof HarborSchema> & {
  /** Whether the way there needs no ticket, as the operator has set for some connections. */
  isFree?: boolean;
};
