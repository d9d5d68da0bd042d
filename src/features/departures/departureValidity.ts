import { isNumberOfMinutesInThePast } from '@/core/utils/dates';
import type { DepartureGroup, GroupedDeparture, QuayGroup } from '@/domain/transit/callTypes';

/** Whole minutes: a departure goes once two minutes have passed. */
const HIDE_AFTER_NUM_MINUTES = 1;

/** Whether a departure at this time is still worth showing. */
export const isValidDepartureTime = (time: string) =>
  !isNumberOfMinutesInThePast(time, HIDE_AFTER_NUM_MINUTES);

export const isValidDeparture = ({ time }: Pick<GroupedDeparture, 'time'>) => isValidDepartureTime(time);

export const hasNoDeparturesOnGroup = ({ departures }: Pick<DepartureGroup, 'departures'>) =>
  !departures.some(isValidDeparture);

export const hasNoGroupsWithDepartures = (quayGroups: Pick<QuayGroup, 'group'>[]) =>
  quayGroups.every(({ group }) => group.every(hasNoDeparturesOnGroup));
