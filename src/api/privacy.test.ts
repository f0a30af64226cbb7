import { beforeEach, expect, test, vi } from 'vitest';
import { HostBundles } from '@/platform/HostBundles';
import { isHybris } from '@/root';
import { recordLog } from '@/testing/recordLog';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { sendThrough } from './ApiClient';
import type { ApiClientError } from './ApiClientError';
import { CommerceClient } from './CommerceClient';
import { publicAddress } from './callFacts';
import { callNames } from './callNames';
import { isOwnAddress } from './isOwnAddress';
import { apiReports } from './reportApiFailure';
import { responseTimes } from './responseTimes';

beforeEach(() => {
  startStore();
});

const refusal = (type: string, status: number) =>
  Response.json({ errors: [{ type, message: '' }] }, { status });

test('another host gets no headers about the shopper, and its errors do not change the session', async () => {
  await CommerceClient.get('v2/zentoae/en/concepts');
  const reset = vi.spyOn(HostBundles, 'resetBundleOnBadBackend');
  const received: Request[] = [];
  const answers = [refusal('InvalidTokenError', 401), refusal('InvalidTerritoryError', 403)];
  sendThrough(async (input, init) => {
    received.push(new Request(input, init));
    return answers[received.length - 1];
  });

  for (const { status } of answers) {
    const call = CommerceClient.get('https://elsewhere.example/content');
    await expect(call).rejects.toMatchObject({ details: { statusCode: status } });
  }
  expect(received.map(({ url }) => url)).toEqual(answers.map(() => 'https://elsewhere.example/content'));
  for (const { headers } of received) {
    const names = [...headers.keys()].map((name) => name.toLowerCase());
    expect(names.filter((name) => !['accept', 'content-type', 'user-agent'].includes(name))).toEqual([]);
  }
  expect(reset).not.toHaveBeenCalled();
});

test.each([
  ['v2/zentoae/en/products', true],
  ['/oauth/token', true],
  ['https://shop.example/svc', true],
  ['https://shop.example/svc/v2?x=1', true],
  ['https://shop.example/svc2', false],
  ['https://shop.example.evil.example/svc', false],
  ['https://shop.example@evil.example/svc', false],
  ['//evil.example/svc', false],
])('%s belongs to the shop’s back end: %s', (url, isOwn) => {
  expect(isOwnAddress(url, '', 'https://shop.example/svc/')).toBe(isOwn);
});

test.each([
  ['v2/x/en/users/current/carts/40000002/entries?a=b', 'v2/x/en/users/current/carts/…/entries'],
  ['v2/x/en/users/anonymous/carts/79da9b65-d3dc-4730', 'v2/x/en/users/anonymous/carts/…'],
  ['api/customer/customers/800225/wallet', 'api/customer/customers/…/wallet'],
  ['api/cart-operations/cart/5c0e5e28-4913/pricing', 'api/cart-operations/cart/…/pricing'],
  ['v2/x/en/users/l%40shop.example/orders/81000001', 'v2/x/en/users/…/orders/…'],
  ['api/order-operations/return-status/81000001', 'api/order-operations/return-status/…'],
  [
    'https://shop.example:8443/svc/v2/x/nationaladdress/RRRD2929',
    'https://shop.example:8443/svc/v2/x/nationaladdress/…',
  ],
  ['v3/x/en/products/zn78644310', 'v3/x/en/products/zn78644310'],
])('%s appears in logs and reports as %s', (address, reportedAddress) => {
  expect(publicAddress(address)).toBe(reportedAddress);
});

test('no token, password or card number reaches a log, a report or an error text', async () => {
  const secrets = ['Quiet-Harbour7', 'd34db33f-token', '4111111111111111', 'mona@example.com'];
  const [password, token, card, email] = secrets;
  const outputs: unknown[] = recordLog();
  const ends = [
    apiReports.listen((report) => void outputs.push(report)),
    responseTimes.listen((time) => void outputs.push(time)),
  ];
  sendThrough(async () =>
    Response.json(
      { errors: [{ type: 'ValidationError' }], password, access_token: token, card: `No ${card}` },
      { status: 400 },
    ),
  );
  const failure = (await CommerceClient.request(
    {
      url: `v2/zentoae/en/users/${email}/guest-token/${token}?card_number=${card}`,
      method: 'post',
      data: { password, card_number: card },
      params: { token, cvv: '123' },
      headers: { access_token: token, Authorization: `Bearer ${token}` },
    },
    { apiName: callNames.carts.getCart },
  ).catch((error) => error)) as ApiClientError;
  for (const end of ends) end();

  outputs.push(failure.message, String(failure), failure.apiError);
  const text = JSON.stringify(outputs);
  expect(secrets.filter((secret) => text.includes(secret))).toEqual([]);
  expect(text).toContain('hybris/carts/getCart');
  // The caller itself still gets the whole answer.
  expect(failure.details).toMatchObject({ statusCode: 400, original: { password } });
});

test.runIf(isHybris)(
  'when the back end refuses the country, the app switches to the other root once',
  async () => {
    const reset = vi.spyOn(HostBundles, 'resetBundleOnBadBackend').mockResolvedValue();
    const reports = vi.fn();
    apiReports.listen(reports);
    sandbox.shared.settingsOf('commerce').switches.refuseCountry = 'on';
    const call = () => CommerceClient.get('v2/zentoae/en/concepts');
    await Promise.allSettled([call(), call()]);
    await expect(call()).rejects.toMatchObject({ details: { errorType: 'InvalidTerritoryError' } });
    await vi.waitFor(() => expect(reset).toHaveBeenCalledExactlyOnceWith('ae', 'en'));
    const kinds = reports.mock.calls.map(([{ kind }]) => kind);
    expect(kinds.filter((kind) => kind === 'unsupportedBackEnd')).toHaveLength(1);
  },
);
