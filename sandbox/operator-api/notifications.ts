import { Hono } from 'hono';
import type { ConfigChange } from '../../src/features/notifications/notificationApi';
import type { Customer, Customers } from './customers';

export const createNotificationsApi = (customers: Customers) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .post('/register', async (c) => {
      const { token, language, enabled } = await c.req.json();
      c.var.customer.devices.set(token, { language, enabled });
      return c.body(null, 200);
    })
    .get('/config', (c) => c.json(c.var.customer.notifications))
    .patch('/config', async (c) => {
      const { config_type, id, enabled } = await c.req.json<ConfigChange>();
      const { modes, groups } = c.var.customer.notifications;
      const toggles = config_type === 'mode' ? modes : groups;
      const known = toggles.find((toggle) => toggle.id === id);
      if (known) known.enabled = enabled;
      else toggles.push({ id, enabled });
      return c.body(null, 200);
    });
