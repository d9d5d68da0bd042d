import { getNewFilterState } from '@/domain/mobility/getNewFilterState';
import type { OperatorFilter } from '@/domain/mobility/types';
import { useFollowedValue } from '@/ui/components/useFollowedValue';

/** The switches of one kind of vehicle. */
export function useOperatorToggle(
  operators: { id: string }[],
  initialFilter: OperatorFilter | undefined,
  onFilterChange: (filter: OperatorFilter) => void,
) {
  const [filter, setFilter] = useFollowedValue(initialFilter);

  const change = (changed: OperatorFilter) => {
    setFilter(changed);
    onFilterChange(changed);
  };
  const showAll = () => filter?.showAll ?? false;
  return {
    showAll,
    isChecked: (id: string) => showAll() || (filter?.operators.includes(id) ?? false),
    onAllToggle: (isOn: boolean) => change({ showAll: isOn, operators: [] }),
    onOperatorToggle: (id: string) => (isOn: boolean) =>
      change(getNewFilterState(isOn, id, filter, operators)),
  };
}
