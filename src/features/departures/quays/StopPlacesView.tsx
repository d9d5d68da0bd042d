import type { ReactNode } from 'react';
import type { Quay, StopPlace } from '@/domain/transit/callTypes';
import { comparePublicCodes } from './comparePublicCodes';
import { DepartureBoard, type DepartureViewProps } from './DepartureBoard';

interface StopPlacesViewProps extends DepartureViewProps {
  stopPlaces: StopPlace[];
  showTimeNavigation?: boolean;
  navigateToQuay: (stopPlace: StopPlace, quay: Quay) => void;
  /** Above the departures. */
  children?: ReactNode;
}

/** All quays of some stop places by their codes, each with its next departures. */
export function StopPlacesView({ stopPlaces, navigateToQuay, ...props }: StopPlacesViewProps) {
  const quays = stopPlaces.flatMap((stopPlace) => stopPlace.quays ?? []);
  quays.sort((a, b) => comparePublicCodes(a.publicCode, b.publicCode));

  function openQuay(quay: Quay) {
    const stopPlace = stopPlaces.find((place) => place.quays?.includes(quay));
    if (stopPlace) navigateToQuay(stopPlace, quay);
  }

  return (
    <DepartureBoard
      {...props}
      quays={quays}
      quaysWithFavorites={quays}
      limitPerQuay={10}
      departuresPerQuay={5}
      navigateToQuay={openQuay}
    />
  );
}
