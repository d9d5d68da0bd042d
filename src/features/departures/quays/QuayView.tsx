import type { Quay, StopPlace } from '@/domain/transit/callTypes';
import { DepartureBoard, type DepartureViewProps } from './DepartureBoard';

interface QuayViewProps extends DepartureViewProps {
  quay: Quay;
  /** With all its quays. */
  stopPlace: StopPlace;
}

/** One quay with all its departures. */
export const QuayView = ({ quay, stopPlace, ...props }: QuayViewProps) => (
  <DepartureBoard
    {...props}
    quays={[quay]}
    // The traveller may go on to the others with the filter on.
    quaysWithFavorites={stopPlace.quays ?? []}
    limitPerQuay={1000}
  />
);
