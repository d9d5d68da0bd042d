import type {
  FareProductTypeConfig,
  PreassignedFareProduct,
  TariffZone,
  UserProfile,
} from '@/core/configuration/types';
import type { Coordinates } from '@/features/location/types';

export type PurchaseMode = 'Ticket' | 'TravelSearch';

/** A zone as the traveller chose it: by pressing it, by a venue in it, or from a planned trip. */
export type SelectedTariffZone = TariffZone & {
  resultType?: 'venue' | 'geolocation' | 'zone';
  venueName?: string;
};

export interface Harbor extends Coordinates {
  id: string;
  name: string;
}

export type TravellerWithCount = UserProfile & { count: number };

/** What is being bought. It goes from screen to screen by value. */
export interface PurchaseSelection {
  fareProductTypeConfig: FareProductTypeConfig;
  preassignedFareProduct: PreassignedFareProduct;
  zones?: { from: SelectedTariffZone; to: SelectedTariffZone };
  stopPlaces?: { from?: Harbor; to?: Harbor };
  userProfilesWithCount: TravellerWithCount[];
  travelDate?: string;
}

export interface TicketRecipient {
  accountId: string;
  name?: string;
  phoneNumber: string;
}
