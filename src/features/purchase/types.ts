import type { HttpErrorType } from '@/core/api/httpErrors';
import type { FareProductTypeConfig, PreassignedFareProduct, TariffZone } from '@/core/configuration/types';
import type { Offer } from '@/domain/ticketing/offerTypes';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import type { Harbor } from '@/domain/transit/harbors/types';

export type PurchaseMode = 'Ticket' | 'TravelSearch';

/** A zone as the traveller chose it: by pressing it, by a venue in it, or from a planned trip. */
export type SelectedTariffZone = TariffZone & {
  resultType?: 'venue' | 'geolocation' | 'zone';
  venueName?: string;
};

/** What is being bought. It goes from screen to screen by value. */
export interface PurchaseSelection {
  fareProductTypeConfig: FareProductTypeConfig;
  preassignedFareProduct: PreassignedFareProduct;
  zones?: { from: SelectedTariffZone; to: SelectedTariffZone };
  stopPlaces?: { from?: Harbor; to?: Harbor };
  userProfilesWithCount: UserProfileWithCount[];
  /** When the ticket starts; nothing for when it is bought. */
  travelDate?: string;
}

export type UserProfileWithCountAndOffer = UserProfileWithCount & { offer: Offer };

export type OfferErrorType = 'empty-offers' | 'not-available' | Exclude<HttpErrorType, 'cancel'>;

/** The price of a selection. */
export interface OfferState {
  isSearchingOffer: boolean;
  /** When the last offers came, in milliseconds. */
  offerSearchTime?: number;
  /** In kroner. */
  totalPrice: number;
  originalPrice: number;
  validDurationSeconds?: number;
  error?: { type: OfferErrorType };
  /** Those whom the operator has an offer for. */
  userProfilesWithCountAndOffer: UserProfileWithCountAndOffer[];
  /** Searches once more. */
  refreshOffer: () => void;
}
