import { beforeEach, expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { OtpOriginSource } from '../AuthConstants';
import { AuthService } from '../services/AuthService';

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

test('an empty customer record is not saved with the new number', async () => {
  const { layla } = shoppers;
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const before = { ...accountOf(layla) };
  sandbox.shared.faults.push({ path: '/customers/', times: 1, delay: 0, failure: 'empty' });
  const sending = AuthService.sendCode({ mobileNumber: '501112299', purpose: 'PROFILE' });
  await sending.catch(() => {});
  expect(accountOf(layla)).toEqual(before);
  await expect(sending).rejects.toThrow();
});

test('a customer record that comes without names leaves the stored ones', async () => {
  const { layla } = shoppers;
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  reword('Name"', '"');
  await AuthService.sendCode({ mobileNumber: '501112299', purpose: 'PROFILE' });
  expect(accountOf(layla)).toMatchObject({ firstName: layla.firstName, lastName: layla.lastName });
});

test('a guest’s order is requested with its token, and its code is never part of an address', async () => {
  const order = { orderId: '4711', guestToken: 'opens-it' };
  const request = { mobileNumber: '51112233', purpose: 'OTHER', order } as const;
  await expect(AuthService.sendCode(request)).rejects.toThrow();
  await expect(AuthService.checkCode(request, '90817')).rejects.toThrow();
  const calls = sandbox.shared.requests.filter(({ path }) => path.includes('4711'));
  expect(calls.map(({ method, headers }) => [method, /x-guest-token/i.test(headers.join())])).toEqual([
    ['GET', true],
    ['POST', true],
  ]);
  expect(calls.filter(({ path }) => path.includes('90817'))).toEqual([]);
});

test('an order’s code is neither sent nor wrong if a web page comes in place of an answer', async () => {
  const request = { mobileNumber: '51112233', purpose: 'OTHER', order: { orderId: '4711' } } as const;
  const headers = { 'content-type': 'text/html' };
  sendThrough(async () => new Response('<!doctype html>', { headers }));
  await expect(AuthService.sendCode(request)).rejects.toThrow();
  await expect(AuthService.checkCode(request, '90817')).rejects.toThrow();
});

test('the code for gift cards is asked for with the shopper’s present record', async () => {
  const { layla } = shoppers;
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const request = {
    mobileNumber: '501112299',
    purpose: OtpOriginSource.OTHER,
    giftCard: { isSignedIn: true },
  };
  const bodies = bodiesTo('gift-card-otp');
  await AuthService.sendCode(request);
  expect(bodies).toMatchObject([{ lastName: layla.lastName }]);
  expect(bodies[0]).not.toHaveProperty('crestleEndDate');
  accountOf(layla).groups = ['CRESTLE'];
  await AuthService.sendCode(request);
  expect(bodies[1]).toMatchObject({ crestleEndDate: expect.stringMatching(/^20/) });
});
