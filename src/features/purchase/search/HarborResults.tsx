/*
 * Shows the harbors that fit the search text as a list to choose from, or a message when none do.
 * arrangeHarbors filters and sorts them by the traveller's position if it is known, and the
 * heading is picked to match what that produced. Each row hands its whole harbor back through
 * onSelect.
 */
import { useTranslation } from '@/core/translations/commons';
import type { Harbor } from '@/domain/transit/harbors/types';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Boat } from '@/ui/theme/icons/transportation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { arrangeHarbors, isSearch } from './arrangeHarbors';
import { HarborSearchTexts } from './HarborSearchTexts';
import { ResultList } from './ResultList';

const { results, messages } = HarborSearchTexts;

interface HarborResultsProps {
  harbors: Harbor[];
  onSelect: (harbor: Harbor) => void;
  searchText: string;
  /** Where the boat leaves, once that is chosen. */
  fromHarborName?: string;
}

export function HarborResults({ harbors, onSelect, searchText, fromHarborName }: HarborResultsProps) {
  const { t } = useTranslation();
  const { location } = useGeolocationContext();
  const arrangedHarbors = arrangeHarbors(harbors, searchText, location?.coordinates);
  // The text is part of the condition so that an empty field never claims a failed search; with no
  // harbors at all it shows the heading alone.
  if (arrangedHarbors.length === 0 && searchText) {
    return <MessageInfoBox type="info" message={t(messages.emptyResult)} />;
  }

  // The order matters: a real search comes first, then a chosen departure, then the position. A
  // single letter such as 'v' does not filter yet, so it keeps the heading of the unfiltered list.
  const getHeading = () => {
    if (isSearch(searchText)) return results.resultsHeading;
    if (fromHarborName) return results.arrivalHeading(fromHarborName);
    return location ? results.nearestHeading : results.departureHeading;
  };
  return (
    <ResultList
      heading={t(getHeading())}
      rows={arrangedHarbors.map((harbor, index) => ({
        id: harbor.id,
        icon: <ThemeIcon svg={Boat} />,
        name: harbor.name,
        spoken: t(results.item.a11yLabel(harbor.name)),
        onPress: () => onSelect(harbor),
        testID: `harborResult${index}`,
      }))}
      hint={t(results.item.a11yHint)}
    />
  );
}
