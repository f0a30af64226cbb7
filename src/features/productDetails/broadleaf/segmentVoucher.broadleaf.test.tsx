import { expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { HomeActions } from '@/features/content/state/HomeActions';
import { AuthService } from '@/features/session/services/AuthService';
import { loadIntoStore } from '@/store/loadIntoStore';
import { special } from '@/testing/catalogue';
import { enterShop } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { segmentVoucherDetails } from './segmentVoucher';

test('a tier has a voucher, and another one for new customers', async () => {
  await enterShop();
  const newcomer = `${ConfigHelper.getBlcAppId()}newcustomersegment`;
  const vouchers = ['all-users', '_gold', 'User_Gold', '_silver'].map((name) => ({ userSegment: [name] }));
  const nameFor = (tier?: string, segments?: string[]) =>
    segmentVoucherDetails(vouchers, tier, segments)?.userSegment[0];
  expect(nameFor('GOLD')).toBe('_gold');
  expect(nameFor('Gold', ['VIP', newcomer])).toBe('User_Gold');
  expect(nameFor('SILVER', [newcomer])).toBeUndefined();
  expect(nameFor(undefined, [newcomer])).toBeUndefined();
});

test('a product page shows members the voucher of their tier, and guests none', async () => {
  const shop = await enterShop();
  await loadIntoStore(HomeActions.getSegmentVouchers());
  const page = await shop.open(special.standard);
  await page.isReady();
  expect(page.queryByTestId('voucherStrip')).toBeNull();
  const { email, password } = shoppers.vip;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await AuthService.signOut();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  expect((await page.findByTestId('voucherStrip')).textContent).toContain('Platinum');
});
