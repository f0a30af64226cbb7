import { Hono } from 'hono';
import { expect, test } from 'vitest';
import { shoppers } from '../../catalogue/shoppers';
import { tokensOf } from '../../people/tokens';
import type { SandboxEnv } from '../../service';
import { World } from '../../world';
import { shopperOf } from '../caller';
import { needsShopper, needsToken } from './access';

const world = new World();
const { layla, vip } = shoppers;
const guest = tokensOf(world).issue().access_token;
const signedIn = tokensOf(world).issue(layla.email).access_token;

const app = new Hono<SandboxEnv>();
app.use(async (c, next) => {
  c.set('world', world);
  await next();
});
app.get('/carts', needsToken, (c) => c.text('cart'));
app.get('/users/:userId', needsShopper, (c) => c.text(shopperOf(c)?.firstName ?? ''));

test.each([
  ['/carts', '', 401],
  ['/carts', guest, 200],
  ['/users/current', guest, 401],
  ['/users/current', signedIn, 200],
  [`/users/${layla.email}`, signedIn, 200],
  [`/users/${vip.email}`, signedIn, 403],
])('%s with the token "%s" is answered with %i', async (path, token, status) => {
  expect((await app.request(path, { headers: token ? { access_token: token } : {} })).status).toBe(status);
});
