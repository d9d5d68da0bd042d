import { useQuery } from '@tanstack/react-query';
import { useTranslation } from '@/core/translations/commons';
import { FormFactor, ShmoBookingState } from './enums';
import type { ShmoBooking } from './types';
import { useActiveShmoBookingQuery } from './useActiveShmoBookingQuery';
import { getShmoBookingOptions } from './useShmoBookingQuery';

/** Until it has ended, a trip may cost money, and the traveller must be able to end it. */
const runningStates: ShmoBookingState[] = [
  ShmoBookingState.IN_USE,
  ShmoBookingState.PAUSED,
  ShmoBookingState.FINISHING,
];
const scooters: FormFactor[] = [FormFactor.Scooter, FormFactor.ScooterSeated, FormFactor.ScooterStanding];

/** Operators don't always tell what is ridden: it is a scooter then. */
const isRunningTrip = ({ state, asset: { formFactor = FormFactor.Scooter } }: ShmoBooking) =>
  runningStates.includes(state) && scooters.includes(formFactor);

/** The scooter trip that the traveller has not ended yet. */
export function useRunningTrip() {
  const { language } = useTranslation();
  const { data: active } = useActiveShmoBookingQuery();
  // The end of a trip is known here first: the active one is asked for again only then.
  const { data: latest = active } = useQuery({
    ...getShmoBookingOptions(active?.bookingId ?? '', language),
    enabled: false,
  });
  return active && latest && isRunningTrip(active) && isRunningTrip(latest) ? active : undefined;
}
