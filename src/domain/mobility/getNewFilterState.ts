import type { OperatorFilter } from './types';

/** The choice for one kind of vehicle after an operator's switch has changed. */
export function getNewFilterState(
  isChecked: boolean,
  operatorId: string,
  current: OperatorFilter | undefined,
  operatorsOfFormFactor: { id: string }[],
): OperatorFilter {
  const chosen = current?.operators ?? [];
  const withoutThis = (ids: string[]) => ids.filter((id) => id !== operatorId);
  if (isChecked) {
    const operators = chosen.includes(operatorId) ? chosen : [...chosen, operatorId];
    return operators.length === operatorsOfFormFactor.length
      ? { operators: [], showAll: true }
      : { operators, showAll: false };
  }
  if (operatorsOfFormFactor.length === 1) return { operators: [], showAll: false };
  const shown = current?.showAll ? operatorsOfFormFactor.map(({ id }) => id) : chosen;
  return { operators: withoutThis(shown), showAll: false };
}
