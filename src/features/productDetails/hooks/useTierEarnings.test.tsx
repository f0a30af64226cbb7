import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { hybrisCode, special } from '@/testing/catalogue';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { enterShop } from '@/testing/shop';
import { cast, shoppers } from '@/testing/shoppers';
import { useTierEarnings } from './useTierEarnings';

beforeEach(() => need('earnings'));

test.each(['off', 'on'])(
  'employees earn points for the reduced price that they pay (second forms %s)',
  async (secondForms) => {
    sandbox.shared.settingsOf('commerce').switches.secondForms = secondForms;
    await enterShop();
    const { sku } = special.employeePrice.colours[0].skus[0];
    const loadPoints = async () =>
      (await ProductDetailService.getTierEarnings(isHybris ? hybrisCode(special.employeePrice, sku) : sku))
        .tiers[0].points;
    const usual = await loadPoints();
    const { email, password } = isHybris ? shoppers.employee : cast.kw.employee;
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    expect(await loadPoints()).toBeLessThan(usual);
  },
);

test.skipIf(isHybris)('a tier without a total shows its other points', async () => {
  answerWith('/earnings', [{ totalPoints: 0, loyaltyPoints: 12 }, { loyaltyPoints: 9 }, { totalPoints: 7 }]);
  expect((await ProductDetailService.getTierEarnings('1')).tiers.map(({ points }) => points)).toEqual([
    12, 9, 7,
  ]);
});

test('the points that an article earns one shopper are not shown to the next', async () => {
  const { store } = await enterShop();
  const { email, password } = shoppers.layla;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const [{ sku }] = special.standard.colours[0].skus;
  const article = isHybris ? hybrisCode(special.standard, sku) : sku;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useTierEarnings(article), { wrapper });
  await vi.waitFor(() => expect(result.current).toBeDefined());

  sandbox.shared.faults.push({ path: 'arnings', times: 9, delay: 0, failure: 'error' });
  await act(() => AuthService.signOut());
  await vi.waitFor(() => expect(result.current).toBeUndefined());
});
