import { z } from 'zod';
import { withKeys } from '../../readWish';
import { lines } from '../network/lines';
import { addDays, toDate } from './osloTime';
import { findJourney } from './timetable';

const DAYS_OF_WEEK = [0, 1, 2, 3, 4, 5, 6];

/** Some journeys only run on some days. */
const runsThisWeek = (id: string) =>
  DAYS_OF_WEEK.some((days) => findJourney(id, addDays(toDate(Date.now() / 1000), days)));

/** What a test or a person trying the app wants to happen to one journey, or to all journeys of a line. */
export const Disruption = withKeys({
  line: z.enum(lines.map(({ publicCode }) => publicCode)).optional(),
  serviceJourneyId: z
    .string()
    .refine(runsThisWeek, 'No such journey runs this week. One is ORV:ServiceJourney:100-outbound-0810')
    .optional(),
  serviceDate: z.string().optional(),
  delayMinutes: z.number().optional(),
  cancelledStops: z.union([z.literal('all'), z.array(z.number())]).optional(),
  hasPrediction: z.boolean().optional(),
  isInaccurate: z.boolean().optional(),
  /** The text of a message about it. */
  incident: z.string().optional(),
}).refine(
  ({ line, serviceJourneyId }) => !line !== !serviceJourneyId,
  'Name either a line or a serviceJourneyId',
);
export type Disruption = z.infer<typeof Disruption>;
