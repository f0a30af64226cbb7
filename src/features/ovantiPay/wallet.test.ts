import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import type { RequestResult } from '@/store/request';
import { phone } from '@/testing/phone';
import { answerWith, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { movementsOf } from './models/walletHistory';
import { openWallet } from './openWallet';
import { loadPendingCashback } from './services/loadPendingCashback';
import { WalletService } from './services/WalletService';
import { OvantiPayActions } from './state/OvantiPayActions';
import { OvantiPaySelector } from './state/OvantiPaySelector';

const signIn = async ({ email, password }: typeof shoppers.layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));

const balanceNow = async (): Promise<number | undefined> => {
  await new Promise((callback) => phone.store.dispatch(OvantiPayActions.getOvantiPayBalance({ callback })));
  return OvantiPaySelector.getOvantiPayBalance(phone.store.getState())?.walletBalance;
};
const add = (dcnId: string) =>
  new Promise<RequestResult>((callback) =>
    phone.store.dispatch(OvantiPayActions.addDCNVoucher({ dcnId, callback })),
  );

beforeEach(() => phone.begin());

test('vouchers added at the same time are all credited, and each only once', async () => {
  await signIn(shoppers.fullWallet);
  const before = (await balanceNow()) ?? 0;
  const results = await Promise.all([add('DCN1001'), add('DCN1002'), add('DCN1001'), add('nonsense')]);
  expect(results.map(({ status }) => status)).toEqual([true, true, false, false]);
  expect(await balanceNow()).toBe(before + 75);
  const refusals = await Promise.all([add('nonsense'), add('DCN1003'), add('DCN1004')]);
  expect(refusals.map(({ message }) => message)).toEqual([
    expect.stringContaining('don’t know this voucher'),
    'This voucher has already been used.',
    'This voucher has expired.',
  ]);
});

test('after a lost answer the shopper is told that adding the voucher may have worked', async () => {
  await signIn(shoppers.fullWallet);
  const before = (await balanceNow()) ?? 0;
  const path = isHybris ? '/issueDCNToWallet' : '/vouchers';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  const { status, message } = await add('DCN1001');
  expect(status).toBe(false);
  expect(message).toContain('it may have worked');
  expect(await balanceNow()).toBe(before + 50);
});

test('a voucher counts as added if the service says nothing more', async () => {
  await signIn(shoppers.fullWallet);
  const path = isHybris ? '/issueDCNToWallet' : '/vouchers';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'empty' });
  expect(await add('DCN1001')).toMatchObject({ status: true });
});

test('a wallet is open though its balance doesn’t say so', async () => {
  await signIn(shoppers.fullWallet);
  await AuthService.reloadProfile();
  answerWith(isHybris ? '/walletBalance' : '/wallet', { totalCredit: { value: 24.5 } });
  expect(await balanceNow()).toBe(24.5);
  expect(OvantiPaySelector.getOvantiPayBalance(phone.store.getState())?.isOvantiPay).toBe(true);
});

test('an answer without the balance empties no wallet, not even the first one', async () => {
  await signIn(shoppers.fullWallet);
  const balance = vi.spyOn(WalletService, 'balance').mockResolvedValueOnce({ isOvantiPay: true });
  const before = await balanceNow();
  expect(before).toBeGreaterThan(0);
  balance.mockResolvedValueOnce({ isOvantiPay: true });
  expect(await balanceNow()).toBe(before);
});

test('a statement may have its transactions without months', () => {
  const walletTransactions = [
    { amount: { value: 5 }, transactionDate: '30/11/2026' },
    { amount: { value: 7 }, transactionDate: '02/12/2026' },
  ];
  expect(movementsOf({ walletTransactions }).map(({ unsignedAmount }) => unsignedAmount)).toEqual([7, 5]);
});

test('credit for certain brands is part of the balance', async () => {
  await signIn(shoppers.fullWallet);
  await balanceNow();
  const { brandCredits = [] } = OvantiPaySelector.getOvantiPayBalance(phone.store.getState()) ?? {};
  const credits = brandCredits.map(({ brands: [brand], amount, count }) => [
    brand.toLowerCase(),
    amount,
    count,
  ]);
  const expected = Object.entries(shoppers.fullWallet.wallet.brandCredits);
  expect(credits).toEqual(expect.arrayContaining(expected.map(([brand, amount]) => [brand, amount, 1])));
  expect(credits).toHaveLength(expected.length);
  expect(expected).not.toEqual([]);
});

test('credit for a brand is shown though its parts are not named, and empty credit is not', async () => {
  await signIn(shoppers.fullWallet);
  const totalCredit = { value: 30 };
  const answer = isHybris
    ? [
        { cashbackBalance: 30, sites: [{ conceptCode: 'HARVO' }] },
        { cashbackBalance: 0, sites: [{ conceptCode: 'ZENTO' }], cashbackReferences: [{ amount: 0 }] },
      ]
    : [
        { conceptName: 'HARVO', totalAmount: 30 },
        { conceptName: 'ZENTO', totalAmount: 0, references: ['1'] },
      ];
  answerWith(isHybris ? '/walletBalance' : '/wallet', {
    totalCredit,
    [isHybris ? 'cashback' : 'brandCreditsDetails']: answer,
  });
  await balanceNow();
  expect(OvantiPaySelector.getOvantiPayBalance(phone.store.getState())?.brandCredits).toMatchObject([
    { brands: ['HARVO'], amount: 30, count: 1 },
  ]);
});

test('the history is loaded in pages, and may be empty like the pending cashback', async () => {
  await signIn(shoppers.fullWallet);
  const pages = [
    movementsOf(await WalletService.history(60, 0)),
    movementsOf(await WalletService.history(60, 1)),
  ];
  expect(pages.map(({ length }) => length)).toEqual([20, 5]);
  const dates = pages.flat().map(({ transactionDate }) => Date.parse(transactionDate));
  expect(dates).toEqual([...dates].sort((one, other) => other - one));
  await signIn(shoppers.emptyWallet);
  expect(movementsOf(await WalletService.history(1, 0))).toEqual([]);
  answerWith(isHybris ? 'getWalletTransactionDetails' : '/wallet/transactions', {}, 404);
  expect(movementsOf(await WalletService.history(1, 0))).toEqual([]);
  answerWith(isHybris ? 'PendingCashback' : '/pending-cashback', {}, 404);
  expect((await loadPendingCashback()).pendingTransactions).toEqual([]);
});

test.each([
  ['fullWallet', 'ovantiPayWalletScreen'],
  ['withoutWallet', 'ovantiPayWalletBenefits'],
] as const)(
  'the offer of a wallet opens only for a shopper without one, even if loading fails: %s',
  async (name, page) => {
    if (name === 'fullWallet')
      sandbox.shared.faults.push({ path: 'allet', times: 99, delay: 0, failure: 'error' });
    await signIn(shoppers[name]);
    await balanceNow();
    const navigate = vi.fn();
    openWallet({ navigate } as unknown as AppNavigation);
    expect(navigate.mock.lastCall?.[0]).toBe(page);
  },
);
