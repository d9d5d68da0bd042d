import { z } from 'zod';
import { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';

/** The journey planner's, and what travellers move by themselves. */
export const TransportModeType = z.enum([...Object.values(TransportMode), 'bicycle', 'foot', 'scooter']);
export type TransportModeType = z.infer<typeof TransportModeType>;

export const TransportSubmodeType = z.enum([...Object.values(TransportSubmode), 'escooter']);
export type TransportSubmodeType = z.infer<typeof TransportSubmodeType>;
