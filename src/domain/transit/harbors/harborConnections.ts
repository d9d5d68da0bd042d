import type { HarborConnectionOverride } from '@/core/configuration/types';
import { isDefined } from '@/core/utils/isDefined';
import { onlyUniquesBasedOnField } from '@/core/utils/onlyUniques';
import type { Harbor } from './types';

/** The destination as the operator has set it for the way there, which may be free. */
export const toDestination = (
  harbor: Harbor,
  fromHarborId: string,
  overrides: HarborConnectionOverride[],
): Harbor => ({
  ...harbor,
  ...overrides.find(({ from, to }) => from === fromHarborId && to === harbor.id),
});

/** Where one gets to from a harbour: first what the operator has set, then what the timetable knows. */
export const mergeConnections = (
  fromHarborId: string,
  connections: Harbor[],
  allHarbors: Harbor[],
  overrides: HarborConnectionOverride[],
) =>
  [
    ...overrides
      .filter(({ from }) => from === fromHarborId)
      .map(({ to }) => allHarbors.find(({ id }) => id === to))
      .filter(isDefined),
    ...connections,
  ]
    .filter(onlyUniquesBasedOnField<Harbor>('id'))
    .map((harbor) => toDestination(harbor, fromHarborId, overrides));
