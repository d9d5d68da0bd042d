import { onlyUniques } from '@/core/utils/onlyUniques';
import type { Offer } from '@/domain/ticketing/offerTypes';
import type { UserProfileWithCount } from '@/domain/ticketing/types';
import type { UserProfileWithCountAndOffer } from '../types';

/** An offer in another currency only has what it names first. */
export const getOfferPrice = ({ prices }: Offer) =>
  prices.find(({ currency }) => currency === 'NOK') ?? prices[0];

const getKroner = ({ prices }: Offer) => prices.find(({ currency }) => currency === 'NOK');

/** What can't be compared is never the cheapest. */
const getRank = (offer: Offer) => getKroner(offer)?.amount_float ?? Infinity;

/**
 * The cheapest offer for each traveller. They travel on one ticket, so all offers are for the same product: the
 * one that takes most of them, for the lowest price.
 */
export function chooseOffers(travellers: UserProfileWithCount[], offers: Offer[]) {
  const [best = []] = offers
    .map(({ fare_product }) => fare_product)
    .filter(onlyUniques)
    .map((product) =>
      offerToEach(
        travellers,
        offers.filter(({ fare_product }) => fare_product === product),
      ),
    )
    .sort((a, b) => b.length - a.length || sum(a, getRank) - sum(b, getRank) || 0);
  return best;
}

const offerToEach = (travellers: UserProfileWithCount[], offers: Offer[]): UserProfileWithCountAndOffer[] =>
  travellers.flatMap((traveller) => {
    const [offer] = offers
      .filter(({ traveller_id }) => traveller_id === traveller.userTypeString)
      .sort((a, b) => getRank(a) - getRank(b) || 0);
    return offer ? [{ ...traveller, offer }] : [];
  });

const sum = (travellers: UserProfileWithCountAndOffer[], read: (offer: Offer) => number) =>
  travellers.reduce((total, { count, offer }) => total + count * read(offer), 0);

/** In kroner. */
export const getTotals = (travellers: UserProfileWithCountAndOffer[]) => ({
  totalPrice: sum(travellers, (offer) => getKroner(offer)?.amount_float ?? 0),
  originalPrice: sum(travellers, (offer) => getKroner(offer)?.original_amount_float ?? 0),
});
