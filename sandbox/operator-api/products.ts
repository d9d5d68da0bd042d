import { Hono } from 'hono';
import { preassignedFareProducts } from '../data/configuration/fareProducts';
import type { Customers } from './customers';

export const createProductsApi = (customers: Customers) =>
  new Hono()
    .use(customers.middleware)
    .get('/', (c) =>
      c.json(
        preassignedFareProducts.filter(({ distributionChannel }) => distributionChannel.includes('app')),
      ),
    );
