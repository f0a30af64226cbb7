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

test.each(badAnswers)('every cart call fails when it is answered with %s', async (_, answer) => {
  // A guest's call would already fail because the cart's token is missing.
  phone.store.dispatch(UserActions.loginSuccessResponse({}));
  sendThrough(async () => answer());
  const outcomes = await Promise.allSettled(calls.map(([, call]) => call('40000001', '1')));
  expect(calls.filter((_call, at) => outcomes[at].status === 'fulfilled').map(([name]) => name)).toEqual([]);
});
