import { Hono } from 'hono';
import { type Customer, type Customers, NO_NAME } from './customers';

const EMAIL_TAKEN = { errorCode: 602, shortNorwegian: 'E-postadressen er i bruk.' };

export const createProfileApi = (customers: Customers) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .get('/', (c) => c.json(c.var.customer.profile))
    .patch('/', async (c) => {
      const { customer } = c.var;
      const changes = await c.req.json<Partial<Customer['profile']>>();
      const hasSameEmail = (other: Customer) => other !== customer && other.profile.email === changes.email;
      if (changes.email && customers.find(hasSameEmail)) {
        return c.json({ upstreamError: JSON.stringify(EMAIL_TAKEN) }, 400);
      }
      const { firstName, surname, email } = { ...customer.profile, ...changes };
      customer.profile = { firstName: firstName || NO_NAME, surname: surname || NO_NAME, email };
      return c.json(customer.profile);
    })
    .delete('/', (c) => {
      c.var.customer.profile = { firstName: NO_NAME, surname: NO_NAME, email: '' };
      c.var.customer.recipients = [];
      return c.body(null, 204);
    })
    .post('/search', async (c) => {
      const { phoneNumber } = await c.req.json();
      const found = customers.find((customer) => customer.phoneNumber === phoneNumber);
      return found
        ? c.json({ customerAccountId: found.accountId })
        : c.json({ message: 'No such customer' }, 404);
    })
    .post('/lookup', async (c) => {
      const { customerAccountId } = await c.req.json();
      const phone = customers.find(({ accountId }) => accountId === customerAccountId)?.phoneNumber;
      return phone ? c.json({ phone }) : c.json({ message: 'No phone number' }, 400);
    })
    .get('/on-behalf-of/accounts', (c) => c.json(c.var.customer.recipients))
    .patch('/on-behalf-of/:accountId', (c) => {
      const { customer } = c.var;
      const removed = c.req.param('accountId');
      customer.recipients = customer.recipients.filter(({ sentToAccountId }) => sentToAccountId !== removed);
      return c.body(null, 204);
    });
