import type { FareContract, Reservation } from '@/domain/ticketing/types';
import type { Traveller } from '@/testing/Surroundings';

const ticket = {
  state: 2,
  travelRights: [{ startDateTime: new Date(0), endDateTime: new Date('2100-01-01') }],
} as FareContract;
const createReservation = (paymentStatus: string) => ({ paymentStatus }) as Reservation;

/** Where a login begins, whichever button offers it: for whom, and whether they can also log in with Vipps. */
export const firstScreens: [route: string, traveller: Traveller, isVippsEnabled: boolean][] = [
  ['Root_LoginPhoneInputScreen', {}, false],
  ['Root_LoginOptionsScreen', {}, true],
  ['Root_LoginAvailableFareContractWarningScreen', { fareContracts: [ticket] }, true],
  ['Root_LoginAvailableFareContractWarningScreen', { reservations: [createReservation('CREATE')] }, false],
  ['Root_LoginPhoneInputScreen', { reservations: [createReservation('REJECT')] }, false],
];
