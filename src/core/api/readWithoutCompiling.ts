import { z } from 'zod';
import { isBrowser } from '@/platform/isBrowser';

// Each schema would compile a reader of its own. A phone's engine takes longer for that than the readers save.
if (!isBrowser) z.config({ jitless: true });
