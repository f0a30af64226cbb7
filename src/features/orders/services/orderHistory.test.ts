import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { heldOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { cast, shoppers } from '@/testing/shoppers';
import { listingLoader } from '@/utils/listingLoader';
import type { Order } from '../models/Order';
import { ALL_TIME } from './HistoryTypes';
import { openHistory } from './orderHistory';

const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;

beforeEach(async () => {
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
});

/** Reads all pages from the given one. */
async function readPages(months: string, history = openHistory(), first = 0, before: readonly Order[] = []) {
  const orders = [...before];
  for (let page = first; ; page += 1) {
    const { items, totalHits } = await history.load(page, months);
    orders.push(...items);
    if (items.length === 0 || orders.length >= totalHits) return orders;
  }
}

/** Orders of the shop's own back end come first, then those of each other service. */
const expectedCodes = (since = 0): string[] => {
  const orders = heldOrders(email).filter(({ placedAt }) => placedAt >= since);
  return (['broadleaf', 'hybris', 'magento'] as const).flatMap((from) =>
    orders.filter(({ source }) => source === from).map(({ number }) => number),
  );
};

test('the pages of a long history have each order once, whichever back end it is from', async () => {
  const codes = (await readPages(ALL_TIME)).map(({ code }) => code);
  expect(codes.length).toBe(200);
  expect(codes).toEqual(expectedCodes());
});

test.runIf(isHybris)('the shop of another country lists none of these orders', async () => {
  await LocaleService.setLocale({ country: 'sa' });
  expect(await readPages(ALL_TIME)).toEqual([]);
});

test('a period lists the orders placed in it', async () => {
  const codes = (await readPages('1')).map(({ code }) => code);
  expect(codes.length).toBeLessThan(40);
  expect(codes).toEqual(expectedCodes(Date.now() - 30 * 24 * 60 * 60 * 1000));
});

test('a late answer for another period does not change this one', async () => {
  const history = openHistory();
  const letThrough = holdBack(({ url }) => /(months|orderRefineCode)=1(&|$)/.test(url));
  const late = history.load(0, '1');
  const { items } = await history.load(0, ALL_TIME);
  letThrough();
  await late;
  expect((await readPages(ALL_TIME, history, 1, items)).map(({ code }) => code)).toEqual(expectedCodes());
});

test.each([
  { answer: 'its newest 20 orders', lastPage: 0 },
  { answer: 'its newest 20 orders, sorted anew', lastPage: 0, isSortedAnew: true },
  { answer: 'its second 20 orders after the first', lastPage: 1 },
])('a list ends even if the service always answers with $answer', async ({ lastPage, isSortedAnew }) => {
  const { fetch } = sandbox;
  const last = { offset: lastPage * 20, currentPage: lastPage + 1 };
  const sortAnew = (_key: string, value: unknown) =>
    Array.isArray(value) && value.length === 20 ? value.reverse() : value;
  sandbox.fetch = async (request) => {
    const url = request.url.replace(
      /\b(offset|currentPage)=(\d+)/,
      (_field, name: keyof typeof last, page) => `${name}=${Math.min(page, last[name])}`,
    );
    const answer = await fetch(new Request(url, request));
    if (!isSortedAnew || url === request.url) return answer;
    return Response.json(JSON.parse(await answer.text(), sortAnew));
  };
  const history = openHistory();
  const loader = listingLoader<Order>({
    load: (page) => history.load(page, ALL_TIME),
    idOf: ({ source, code }) => `${source}/${code}`,
  });
  await loader.reload();
  for (let page = 1; page < 5; page += 1) await loader.loadMore();
  const { items, hasMore } = loader.getState();
  const ownOrders = heldOrders(email).filter(({ source }) => source === (isHybris ? 'hybris' : 'broadleaf'));
  const ignored = new Set(ownOrders.slice(20 * (lastPage + 1)).map(({ number }) => number));
  expect([items.map(({ code }) => code), hasMore]).toEqual([
    expectedCodes().filter((code) => !ignored.has(code)),
    false,
  ]);
});

test('a service that gives fewer orders a page than asked for gives all of them', async () => {
  const { fetch } = sandbox;
  sandbox.fetch = (request) => fetch(new Request(request.url.replace(/ize=20/, 'ize=7'), request));
  expect((await readPages(ALL_TIME)).map(({ code }) => code)).toEqual(expectedCodes());
});

test('a count of the orders on a page doesn’t end the list', async () => {
  const list = isHybris ? '"orderHistoryDataList"' : '"content"';
  reword(`{${list}`, `{"totalCount":20,${list}`);
  expect((await readPages(ALL_TIME)).map(({ code }) => code)).toEqual(expectedCodes());
});

test.skipIf(isHybris)('nothing is missing when other services don’t know the shopper', async () => {
  answerWith('hybris-orders', {}, 404);
  const history = openHistory();
  let page = await history.load(0, ALL_TIME);
  for (let at = 1; page.totalHits > 0; at += 1) page = await history.load(at, ALL_TIME);
  expect(page.isIncomplete).toBe(false);
  expect(page.items.length).toBeGreaterThan(0);
});

test('an order that can’t be read costs no other, and each has its number wherever that stands', async () => {
  const { items } = await openHistory().load(0, ALL_TIME);
  const [odd, ...others] = items.map(({ code }) => code);
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    if (!/orders\?/.test(request.url)) return answer;
    const body = await answer.json();
    const records = body.orderHistoryDataList ?? body.content;
    for (const record of records) {
      if (String(record.code ?? record.orderNumber) === odd)
        Object.assign(record.orderData ?? record, { entries: 7, orderItems: 7 });
      else if (record.orderData)
        Object.assign(record, { orderData: { ...record.orderData, code: record.code }, code: undefined });
    }
    return Response.json(body);
  };
  const codes = (await openHistory().load(0, ALL_TIME)).items.map(({ code }) => code);
  expect(codes).toEqual(others);
});
