import { expect, test } from 'vitest';
import type { Offer } from '@/domain/ticketing/offerTypes';
import { adult, child } from '../testProducts';
import { chooseOffers, getTotals } from './chooseOffers';

const createOffer = (
  fare_product: string,
  traveller_id: string,
  amount: number,
  currency = 'NOK',
): Offer => ({
  offer_id: `${fare_product} ${traveller_id} ${amount} ${currency}`,
  fare_product,
  traveller_id,
  prices: [{ currency, amount_float: amount, original_amount_float: 100 }],
});

const family = [
  { ...adult, count: 2 },
  { ...child, count: 1 },
];

test.each([
  [
    'the cheapest offer for each',
    [createOffer('a', 'ADULT', 30), createOffer('a', 'ADULT', 25), createOffer('a', 'CHILD', 10)],
    ['a ADULT 25 NOK', 'a CHILD 10 NOK'],
    60,
  ],
  [
    'one in kroner before one that can not be compared',
    [createOffer('a', 'ADULT', 3, 'EUR'), createOffer('a', 'ADULT', 30)],
    ['a ADULT 30 NOK'],
    60,
  ],
  [
    'a free traveller who has no price in kroner',
    [createOffer('a', 'ADULT', 30), createOffer('a', 'CHILD', 0, 'XXX')],
    ['a ADULT 30 NOK', 'a CHILD 0 XXX'],
    60,
  ],
  [
    'the product that is cheapest for all together',
    [
      createOffer('a', 'ADULT', 25),
      createOffer('a', 'CHILD', 25),
      createOffer('b', 'ADULT', 30),
      createOffer('b', 'CHILD', 10),
    ],
    ['b ADULT 30 NOK', 'b CHILD 10 NOK'],
    70,
  ],
  [
    'a product for all before a cheap one for some',
    [createOffer('a', 'ADULT', 5), createOffer('b', 'ADULT', 30), createOffer('b', 'CHILD', 10)],
    ['b ADULT 30 NOK', 'b CHILD 10 NOK'],
    70,
  ],
  ['nothing for others', [createOffer('a', 'SENIOR', 5)], [], 0],
])('takes %s', (_, offers, expectedOffers, totalPrice) => {
  const travellers = chooseOffers(family, offers);
  expect(travellers.map(({ offer }) => offer.offer_id)).toEqual(expectedOffers);
  expect(getTotals(travellers).totalPrice).toBe(totalPrice);
});
