import { beforeEach, expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { UserActions } from '@/features/session/state/UserActions';
import { badAnswers } from '@/testing/badAnswers';
import { phone } from '@/testing/phone';
import { BLCartRepository } from './BLCartRepository';
import { CheckoutRepository } from './CheckoutRepository';

beforeEach(phone.begin);

/** Calls that may rightly answer with nothing. */
const SILENT = ['getArticlesFromAbroad', 'getInstallmentData'];

const calls = Object.entries({ ...BLCartRepository, ...CheckoutRepository }).filter(
  ([name]) => !SILENT.includes(name),
) as [string, (first: unknown, second: unknown) => Promise<unknown>][];

/** An empty answer means that they were made. */
const CHANGES = ['updateCartItem', 'deleteCartItem', 'removeBulkCartItems', 'redeemPoints'];
/** The payment itself decides what an empty answer means. */
const DECIDED_LATER = ['requestTabbyPreScore', 'placeCashOrder', 'payAndPlaceOrder'];

test.each(badAnswers)('a cart call that needs an answer fails when it gets %s', async (name, answer) => {
  // A guest's call would already fail because the cart's token is missing.
  phone.store.dispatch(UserActions.loginSuccessResponse({}));
  sendThrough(async () => answer());
  const outcomes = await Promise.allSettled(calls.map(([, call]) => call('40000001', '1')));
  const answered = calls.filter((_, at) => outcomes[at].status === 'fulfilled').map(([call]) => call);
  expect(answered.sort()).toEqual(/empty|null/.test(name) ? [...CHANGES, ...DECIDED_LATER].sort() : []);
});
