import type { RefObject } from 'react';
import type { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { announce } from '@/platform/screenReader';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { FavoriteDialogSheet } from './FavoriteDialogSheet';
import { useFavoritesContext } from './FavoritesContext';
import type { DestinationDisplay, FavoriteDeparture } from './types';

/** One variation of a line. */
export interface FavouriteLine {
  id: string;
  lineNumber?: string;
  transportMode: string;
  transportSubmode?: string;
  destinationDisplay?: DestinationDisplay;
}

const texts = DeparturesTexts.results.lines.favorite;

/** Lets the traveller make a line at this quay a favourite, or no longer one. */
export function useOnMarkFavouriteDepartures(
  quay: { id: string; name: string; publicCode?: string },
  visibleOnDashboard: boolean,
) {
  const { t } = useTranslation();
  const { open, close, onOpenFocusRef } = useBottomSheetContext();
  const { getFavoriteDeparture, addFavoriteDeparture, removeFavoriteDeparture } = useFavoritesContext();

  const getExistingFavorite = ({ id, destinationDisplay }: FavouriteLine) =>
    getFavoriteDeparture(id, quay.id, destinationDisplay);

  async function addFavorite(line: FavouriteLine, onlyThisVariation: boolean) {
    await addFavoriteDeparture({
      lineId: line.id,
      destinationDisplay: onlyThisVariation ? line.destinationDisplay : undefined,
      lineLineNumber: line.lineNumber ?? '',
      lineTransportationMode: line.transportMode,
      lineTransportationSubMode: line.transportSubmode,
      quayName: quay.name,
      quayPublicCode: quay.publicCode,
      quayId: quay.id,
      visibleOnDashboard,
    });
    announce(t(texts.message.saved));
  }

  async function removeFavorite({ id }: FavoriteDeparture) {
    animateNextChange();
    await removeFavoriteDeparture(id);
    announce(t(texts.message.removed));
  }

  /** The screen reader comes back to the pressed control afterwards. */
  function onMarkFavourite(
    line: FavouriteLine,
    existing: FavoriteDeparture | undefined,
    pressedRef: RefObject<View | null>,
  ) {
    const { lineNumber, destinationDisplay } = line;
    if (!lineNumber) return;
    if (existing) {
      const destination = formatDestinationDisplay(t, existing.destinationDisplay) ?? '';
      destructiveAlert({
        alertTitleString: t(texts.delete.label),
        alertMessageString: t(texts.delete.confirmWarning(lineNumber, destination, existing.quayName)),
        cancelAlertString: t(texts.delete.cancel),
        confirmAlertString: t(texts.delete.delete),
        destructiveArrowFunction: () => void removeFavorite(existing).catch(notifyBugsnag),
      });
    } else if (destinationDisplay && quay.name) {
      open(
        () => (
          <FavoriteDialogSheet
            lineNumber={lineNumber}
            destinationDisplay={destinationDisplay}
            quayName={quay.name}
            addFavorite={(onlyThisVariation) => {
              close();
              addFavorite(line, onlyThisVariation).catch(notifyBugsnag);
            }}
            ref={onOpenFocusRef}
          />
        ),
        pressedRef,
      );
    }
  }

  return { getExistingFavorite, onMarkFavourite };
}
