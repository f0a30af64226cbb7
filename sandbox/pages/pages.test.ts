import { expect, test } from 'vitest';
import { special } from '../catalogue/catalogue';
import { createSandbox } from '../program';

const sandbox = createSandbox();
const HOST = 'http://localhost';
const HELP = `${HOST}/pages/shop/ae/en/help`;

test.each([
  ['/ae/en', 200],
  ['/kw/ar/help/returns', 200],
  [`/ae/en/p/${special.standard.id}`, 200],
  ['/ae/en/hlep', 404],
  ['/ae/en/p/1', 404],
])('the web shop answers %s with %i', async (path, status) => {
  expect((await sandbox.fetch(new Request(`${HOST}/pages/shop${path}`))).status).toBe(status);
});

test('pages and services have different origins, but share a visitor’s world', async () => {
  expect((await sandbox.services(new Request(HELP))).status).toBe(404);
  expect((await sandbox.pages(new Request(`${HOST}/svc/commerce/rn/ver/ae/zento.json`))).status).toBe(404);

  sandbox.worldOf('visitor').steer('shop', { failure: 'error' });
  const statusFor = async (cookie: string) =>
    (await sandbox.pages(new Request(HELP, { headers: { cookie } }))).status;
  expect([await statusFor('sandbox=visitor'), await statusFor('sandbox=another')]).toEqual([500, 200]);
});
