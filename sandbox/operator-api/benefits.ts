/*
 * Tells which advantages a customer has with mobility operators, hands out codes for them and
 * reports bonus points. The customers' middleware runs before the handlers: it turns away requests
 * without a user's token and sets the customer that the handlers read.
 */
import { Hono } from 'hono';
import { preassignedFareProducts } from '../data/configuration/fareProducts';
import { knownCustomers } from '../data/customers';
import type { Customer, Customers } from './customers';

/** What a period ticket includes. */
const BENEFITS = [
  { operator: 'storhamnbysykkel', benefits: ['free-use'] },
  { operator: 'lynvinge', benefits: ['free-unlock'] },
];
const BONUS_POINTS = 120;

/** The first of the known customers has earned points and a period ticket; nobody else has. */
const isRewarded = ({ phoneNumber }: Customer) => phoneNumber === knownCustomers[0]!.phoneNumber;

/**
 * The middleware is bound to single paths, so a new route outside these patterns would run without
 * a customer, and isRewarded would then throw.
 */
export const createBenefitsApi = (customers: Customers) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use('/mobility/benefits', customers.middleware)
    .use('/mobility/v1/benefits/*', customers.middleware)
    .use('/mobility/code/*', customers.middleware)
    .use('/bonus/*', customers.middleware)
    .get('/mobility/benefits', (c) =>
      isRewarded(c.var.customer) ? c.json(BENEFITS) : c.json({ message: 'No benefits' }, 404),
    )
    .get('/mobility/v1/benefits/:fareProduct', (c) => {
      // This depends on the product and not on who asks. An unknown product gives an empty list,
      // not a 404.
      const product = preassignedFareProducts.find(({ id }) => id === c.req.param('fareProduct'));
      return c.json(product?.type === 'period' ? BENEFITS : []);
    })
    .post('/mobility/code/:operator', (c) =>
      BENEFITS.some(({ operator }) => operator === c.req.param('operator'))
        ? c.json({ code: Math.random().toString(36).slice(2, 8).toUpperCase() })
        : c.json({ message: 'No such operator' }, 404),
    )
    .get('/bonus/v1/balance', (c) => c.json({ balance: isRewarded(c.var.customer) ? BONUS_POINTS : 0 }));
