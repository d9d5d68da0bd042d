import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { useTranslation } from '@/core/translations/commons';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';
import { getQuayName, getTranslatedModeName } from '@/ui/components/transportModes';
import { SelectFavouritesTexts } from './SelectFavouritesTexts';

type SelectableFavouriteDepartureProps = Omit<SectionItemProps, 'interactiveColor'> & {
  favorite: FavoriteDeparture;
  handleSwitchFlip: (favoriteId: string, isVisible: boolean) => void;
};

/** A favourite with a switch that shows it on the dashboard. */
export function SelectableFavouriteDeparture({
  favorite,
  handleSwitchFlip,
  ...props
}: SelectableFavouriteDepartureProps) {
  const { t } = useTranslation();
  const { departures, accessibleText, switch: switchTexts } = SelectFavouritesTexts;
  const mode = favorite.lineTransportationMode || 'bus';
  const destination = formatDestinationDisplay(t, favorite.destinationDisplay) ?? t(departures.allVariations);
  const line = `${favorite.lineLineNumber ?? ''} ${destination}`;
  const quay = getQuayName({ name: favorite.quayName, publicCode: favorite.quayPublicCode });
  return (
    <ToggleSectionItem
      {...props}
      leftImage={<TransportationIconBox mode={mode} subMode={favorite.lineTransportationSubMode} />}
      text={line}
      subtext={`${t(departures.from)} ${quay}`}
      value={favorite.visibleOnDashboard}
      onValueChange={(isVisible) => handleSwitchFlip(favorite.id, isVisible)}
      accessibility={{
        accessibilityLabel: `${t(getTranslatedModeName(mode))} ${line}, ${t(accessibleText.from)} ${quay}`,
        accessibilityHint: t(switchTexts.a11yhint),
      }}
    />
  );
}
