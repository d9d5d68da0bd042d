import { useEffect, useMemo, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { secondsBetween } from '@/core/utils/dates';
import { useIsTravellerAwaited } from '@/domain/profile/useIsTravellerAwaited';
import type { Offer } from '@/domain/ticketing/offerTypes';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import { useTicketStart } from '../selection/useTicketStart';
import type { OfferState, PurchaseSelection } from '../types';
import { chooseOffers, getTotals } from './chooseOffers';
import { type OfferSearch, createOfferSearch, getOfferErrorType, sendOfferSearch } from './offerSearch';

type FoundOffers = Omit<OfferState, 'isSearchingOffer' | 'refreshOffer'> & {
  /** What they answer; nothing once they are to be found anew. */
  search?: OfferSearch;
};

const nothingFound: FoundOffers = { totalPrice: 0, originalPrice: 0, userProfilesWithCountAndOffer: [] };

/**
 * What the selection costs, as one of the products. Each of the three values has to keep its identity while it stays
 * the same: whenever one changes, a new search begins. Only the newest search counts.
 */
export function useOfferState(
  selection: PurchaseSelection,
  products: PreassignedFareProduct[],
  isOnBehalfOf = false,
): OfferState {
  const { userProfilesWithCount } = selection;
  const { authStatus } = useAuthContext();
  const isTravellerAwaited = useIsTravellerAwaited();
  const travelDate = useTicketStart(selection);
  const search = useMemo(
    () => createOfferSearch({ ...selection, travelDate }, products, isOnBehalfOf),
    [selection, travelDate, products, isOnBehalfOf],
  );
  const [found, setFound] = useState(nothingFound);
  if (!search && found !== nothingFound) setFound(nothingFound);

  const [refreshCount, setRefreshCount] = useState(0);
  useEffect(() => {
    // The operator tells its prices only to whom it knows.
    if (!search || isTravellerAwaited) return;
    const run = new AbortController();
    void findOffers(search, userProfilesWithCount, run.signal).then((change) => {
      if (!run.signal.aborted) setFound((held) => ({ ...held, ...change, search }));
    });
    return () => run.abort();
  }, [search, userProfilesWithCount, authStatus, isTravellerAwaited, refreshCount]);

  const { search: answeredSearch, ...offers } = found;
  return {
    ...offers,
    isSearchingOffer: answeredSearch !== search,
    refreshOffer() {
      setFound(({ search: _search, ...held }) => held);
      setRefreshCount((count) => count + 1);
    },
  };
}

const findOffers = (search: OfferSearch, travellers: UserProfileWithCount[], signal: AbortSignal) =>
  sendOfferSearch(search, signal).then(
    (offers) => takeOffers(travellers, offers),
    (failure): Partial<FoundOffers> => ({ error: { type: getOfferErrorType(failure) } }),
  );

function takeOffers(travellers: UserProfileWithCount[], offers: Offer[]): Partial<FoundOffers> {
  const [firstOffer] = offers;
  if (!firstOffer) return { error: { type: 'empty-offers' } };
  const { valid_from: start, valid_to: end } = firstOffer;
  const userProfilesWithCountAndOffer = chooseOffers(travellers, offers);
  return {
    ...getTotals(userProfilesWithCountAndOffer),
    userProfilesWithCountAndOffer,
    offerSearchTime: Date.now(),
    validDurationSeconds: start && end ? secondsBetween(start, end) : undefined,
    error: undefined,
  };
}
