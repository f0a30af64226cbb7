/*
 * Tests the way of a rating from the reasons on offer to what the back end stores, against the
 * simulated shop in the testing folder. Each test starts with a fresh phone and a signed-in
 * shopper. Some tests run for one back end only, because the two answer in different formats.
 * `findDelivery` supplies both the ids that the app sends and the shop's own parcel, so that a
 * test can send through the app and then look at the stored result.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { copyWith } from '@/models/model';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { heldOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { spoilAnswer } from '@/testing/returns';
import { need } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { cast, shoppers } from '@/testing/shoppers';
import { shipmentsOfOrder } from '../models/shipmentsOfOrder';
import { statusGroups } from '../models/statusGroups';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { findDeliveryToRate } from './findDeliveryToRate';
import { rangeOf } from './RatingRange';
import { RatingService } from './RatingService';
import { readRanges } from './readRanges';
import { sendRating } from './sendRating';

/**
 * The shopper has to exist in the back end that this run is built for.
 */
const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;

/** Time in ms for the first request, for which code must be loaded. */
const SLOW = 10_000;

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // What a sign-in loads would otherwise end the session of the next test, if this one is short.
  await allQuiet();
});

/** The newest delivery of this root's back end. */
function findDelivery() {
  // A shopper may hold orders of both back ends, and ratings here go to the one of this root.
  const source = isHybris ? 'hybris' : 'broadleaf';
  const parcels = heldOrders(email).flatMap((order) =>
    order.source === source ? order.parcels.map((parcel) => ({ order: order.number, parcel })) : [],
  );
  const { order, parcel } = parcels.find((one) => one.parcel.steps.at(-1)?.name === 'delivered')!;
  return { part: { order, parcel: parcel.id }, parcel };
}

const ranges = async () => readRanges(await RatingService.getCategories('ORDER_DELIVERY'));

test('each range of scores has its question, and includes its lowest and highest score', async () => {
  need('ratingReasons');
  const scoreRanges = await ranges();
  // These are the two ends of each range: 0 and 6, 7 and 8, 9 and 10. Three different headings in
  // these pairs prove that neither end is lost to a neighbour.
  const headings = [0, 6, 7, 8, 9, 10].map((score) => rangeOf(scoreRanges, score)?.heading);
  expect(new Set(headings).size).toBe(3);
  expect([headings[0], headings[2], headings[4]]).toEqual([headings[1], headings[3], headings[5]]);
  expect(rangeOf(scoreRanges, 11)).toBeUndefined();
});

test.runIf(!isHybris)('a reason that the shop has switched off is not offered', () => {
  const categoryInfo = { fromRange: '0', toRange: '6', heading: 'Why?' };
  // The flag doubles as the code, so the codes that are left show which flag let a reason through.
  const infos = ['true', 'false'].map((enable) => ({ code: enable, enable, categoryInfo }));
  expect(readRanges({ infos } as object)[0].categories.map(({ code }) => code)).toEqual(['true']);
});

test.runIf(!isHybris)('each reason is offered for its own scores', () => {
  // The ranges overlap on purpose. A score of 7 is outside 0 to 6 but inside 0 to 8 and 0 to 10,
  // so two of the three reasons must be offered together.
  const infos = [
    ['late', '0', '6'],
    ['packaging', '0', '8'],
    ['driver', '0', '10'],
  ].map(([code, fromRange, toRange]) => ({ code, categoryInfo: { fromRange, toRange, heading: 'Why?' } }));
  const codesFor = (score: number) =>
    rangeOf(readRanges({ infos } as object), score)?.categories.map(({ code }) => code);
  expect([5, 7, 10].map(codesFor)).toEqual([
    ['late', 'packaging', 'driver'],
    ['packaging', 'driver'],
    ['driver'],
  ]);
});

test('the back end keeps the newest rating of a parcel, and refuses invalid ones', async () => {
  need('ratingReasons');
  const { part, parcel } = findDelivery();
  expect(await sendRating({ ...part, score: 9 })).toBe(true);
  const [category] = rangeOf(await ranges(), 3)!.categories;
  const [subCategory] = category.subCategories;
  expect(await sendRating({ ...part, score: 3, category, subCategory, comment: 'Late' })).toBe(true);
  // The app sends whole reasons, but the shop stores their ids.
  const storedRating = { score: 3, category: category.id, subCategory: subCategory.id, comment: 'Late' };
  expect(parcel.rating).toEqual(storedRating);

  // 11 is above the scale, and the second rating names an order that isn't the shopper's. Both
  // must give false instead of throwing, and leave the stored rating as it was.
  expect(await sendRating({ ...part, score: 11 })).toBe(false);
  expect(await sendRating({ order: 'of nobody', score: 5 })).toBe(false);
  expect(parcel.rating).toEqual(storedRating);
});

test('a delivery is rated once, even if the order does not say so yet', async () => {
  const { part } = findDelivery();
  // Read once, before the rating, and used for both checks. So the order goes on saying that the
  // parcel is unrated, and only the app's own note of the rating can hide it.
  const order = readOrder(await OrderService.getOrderDetails(part.order));
  const isOffered = (code: string): boolean => {
    // Only the code differs. The groups and the parcel number stay the same, which shows that the
    // note is kept for order and parcel together.
    const listedOrder = copyWith(order, { code });
    const groups = statusGroups(shipmentsOfOrder(order));
    return groups.some((group) => findDeliveryToRate(listedOrder, group)?.parcel === part.parcel);
  };
  expect(isOffered(part.order)).toBe(true);
  await sendRating({ ...part, score: 9 });
  // Another order may have a parcel with the same number.
  expect([part.order, 'another'].map(isOffered)).toEqual([false, true]);
});

test.runIf(!isHybris)('a rating with an empty response counts as sent', async () => {
  const { part } = findDelivery();
  spoilAnswer('ratings', 'empty');
  expect(await sendRating({ ...part, score: 7 })).toBe(true);
});

test('of two scores the second one stays, however late the first one arrives', async () => {
  const { part, parcel } = findDelivery();
  let requestCount = 0;
  const letThrough = holdBack(({ method, url }) => {
    if (method === 'POST' && /nps|ratings/.test(url)) requestCount += 1;
    // True holds a request back. The count is 1 from the first rating until a second one is sent,
    // so it is the first that gets stuck.
    return requestCount === 1;
  });
  const answers = [sendRating({ ...part, score: 2 }), sendRating({ ...part, score: 9 })];
  await vi.waitFor(() => expect(requestCount).toBe(1), SLOW);
  // Gives the second rating time to overtake. Without a queue it would be stored now, and the
  // first would replace its 9 with 2 once let through.
  await allQuiet();
  letThrough();
  expect(await Promise.all(answers)).toEqual([true, true]);
  expect(parcel.rating?.score).toBe(9);
});
