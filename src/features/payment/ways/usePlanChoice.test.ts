import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { ConfigHelper } from '@/config/ConfigHelper';
import { startStore } from '@/testing/render';
import { CheckoutService } from '../checkout/CheckoutService';
import { usePlanChoice } from './usePlanChoice';

test('the chosen plan pays before the list has loaded, and is there at once when the shopper goes back to its card', async () => {
  vi.spyOn(ConfigHelper, 'isSmartPayEnabled').mockReturnValue(true);
  const load = vi.spyOn(CheckoutService, 'loadPlans');
  load.mockImplementation(async (bin) => [{ code: `plan of ${bin}` } as EmiPlan]);
  const plan = { bin: '411111', code: 'plan of 411111' };
  const store = startStore({ orderChoices: [{ cartId: 'cart', plan }] });
  const { result, rerender } = renderHook((bin: string) => usePlanChoice('cart', bin, 500), {
    initialProps: '411111',
    wrapper: ({ children }) => createElement(Provider, { store, children }),
  });
  expect(result.current.plans).toEqual([]);
  expect(await result.current.findPlanToPay()).toEqual({ code: 'plan of 411111' });
  await waitFor(() => expect(result.current.plans).toHaveLength(1));
  rerender('522222');
  await waitFor(() => expect(result.current.plans[0]?.code).toBe('plan of 522222'));

  load.mockReturnValue(new Promise(() => {}));
  rerender('411111');
  await act(async () => {});
  expect(result.current.plan).toEqual({ code: 'plan of 411111' });
});
