/*
 * Describes the line at the boarding stop as a candidate favourite, looks up whether a matching
 * one exists, and lets a press change it. The result of the lookup decides the icon, the spoken
 * label and the hint, and is passed along with the press. The visible text stays the same in both
 * states.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';
import type { Line } from '@/domain/transit/callTypes';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';
import { getFavoriteIcon } from '@/features/favorites/getFavoriteIcon';
import { useOnMarkFavouriteDepartures } from '@/features/favorites/useOnMarkFavouriteDepartures';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';

interface FavoriteButtonProps {
  /** Where the traveller gets on. */
  fromCall: ServiceJourneyCall;
  line: Line;
}

/** Marks the line at the traveller's stop as a favourite, or no longer. */
export function FavoriteButton({ fromCall, line }: FavoriteButtonProps) {
  const { t } = useTranslation();
  const analytics = useAnalyticsContext();
  // Attached to the button and also handed to onMarkFavourite, which thereby gets hold of the
  // button that was pressed.
  const buttonRef = useRef<View>(null);
  const { getExistingFavorite, onMarkFavourite } = useOnMarkFavouriteDepartures(fromCall.quay, false);

  const { id, publicCode: lineNumber, transportMode, transportSubmode } = line;
  const { destinationDisplay } = fromCall;
  // The same candidate serves the lookup and the press, so both concern the same thing. The
  // destination comes from the call, as the line alone does not tell which variation stops here.
  const candidate = { id, lineNumber, transportMode, transportSubmode, destinationDisplay };
  const existing = getExistingFavorite(candidate);

  const { favoriteButton, favoriteItemAdd, favoriteItemDelete } = FavoriteDeparturesTexts;
  const { oneVariation, allVariations } = DeparturesTexts.favorites.favoriteButton;
  // For the screen reader, which cannot see the icon. A favourite with a destination display
  // covers one variation of the line, and one without covers all of them.
  const getLabel = () => {
    if (!existing) return favoriteButton;
    return existing.destinationDisplay ? oneVariation : allVariations;
  };
  return (
    <Button
      type="small"
      text={t(favoriteButton)}
      leftIcon={{ svg: getFavoriteIcon(existing) }}
      {...accessibilityProps({
        role: 'button',
        label: t(getLabel()),
        hint: t((existing ? favoriteItemDelete : favoriteItemAdd).a11yHint),
      })}
      onPress={() => {
        analytics.logEvent('Departure details', 'Add to Favourite clicked', { line: id, lineNumber });
        onMarkFavourite(candidate, existing, buttonRef);
      }}
      ref={buttonRef}
    />
  );
}
