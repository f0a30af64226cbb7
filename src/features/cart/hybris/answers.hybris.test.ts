import { beforeEach, expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { allQuiet } from '@/testing/allQuiet';
import { badAnswers } from '@/testing/badAnswers';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { answerWith } from '@/testing/sandbox';
import { buildCartCall } from '../currentCart';
import { BillingRepository } from './BillingRepository';
import { type CartCall, CartRepository } from './CartRepository';
import { DeliveryRepository } from './DeliveryRepository';

beforeEach(phone.begin);

/** Calls that may rightly answer with nothing. */
const SILENT = [
  'setEntryQuantity',
  'removeEntry',
  'removeEntries',
  'changeDelivery',
  'setPickUpPoint',
  'setDeliveryArea',
  'getDeliveryEstimate',
  'getCharity',
];

const calls = Object.entries({ ...CartRepository, ...BillingRepository, ...DeliveryRepository }).filter(
  ([name]) => !SILENT.includes(name),
) as [string, (call: CartCall, more: string) => Promise<unknown>][];

/** An empty answer means that they were made. */
const CHANGES = ['addProducts', 'sendCvvAndPlan', 'requestTabbyPreScore'];

test.each(badAnswers)('a cart call that needs an answer fails when it gets %s', async (name, answer) => {
  const request = await buildCartCall({ cartId: '40000001', guid: 'guid' }, {}, {});
  sendThrough(async () => answer());
  const outcomes = await Promise.allSettled(calls.map(([, call]) => call(request, '1')));
  const answered = calls.filter((_, at) => outcomes[at].status === 'fulfilled').map(([call]) => call);
  expect(answered).toEqual(/empty|null/.test(name) ? CHANGES : []);
  for (const outcome of outcomes)
    if (outcome.status === 'rejected') expect(outcome.reason.details.statusCode).toBe(0);
});

test('the lines stay though the basket’s points come with briefer ones', async () => {
  await putInBasket(phone.skuOf(special.standard));
  answerWith('/ovantipoints', { totalLoyaltyPoints: 7, entries: [{ entryNumber: 0 }] });
  await phone.read();
  await allQuiet();
  expect(phone.basket().totalLoyaltyPoints).toBe(7);
  expect(phone.pieces()).toEqual([[special.standard.name.en, 1]]);
});
