/*
 * Sends and checks a code for a guest's order, and reads the recorded requests rather than the
 * results, as both calls are expected to fail.
 */
import { expect, test } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { AuthService } from './services/AuthService';

test('a guest’s order is requested with its token, and its code is never part of an address', async () => {
  const order = { orderId: '4711', guestToken: 'opens-it' };
  const request = { mobileNumber: '51112233', purpose: 'OTHER', order } as const;
  await expect(AuthService.sendCode(request)).rejects.toThrow();
  await expect(AuthService.checkCode(request, '90817')).rejects.toThrow();
  // The order's number is in the path of both calls, so it picks them out among other requests.
  const calls = sandbox.shared.requests.filter(({ path }) => path.includes('4711'));
  expect(calls.map(({ method, headers }) => [method, /x-guest-token/i.test(headers.join())])).toEqual([
    ['GET', true],
    ['POST', true],
  ]);
  expect(calls.filter(({ path }) => path.includes('90817'))).toEqual([]);
});
