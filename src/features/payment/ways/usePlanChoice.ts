import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { ConfigHelper } from '@/config/ConfigHelper';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { useOptionalData } from '@/store/useOptionalData';
import { cachedRequest } from '@/utils/cachedRequest';
import { CheckoutService } from '../checkout/CheckoutService';

/** Monthly plans of the card's bank for the amount. Another card or amount has others. */
export function usePlanChoice(cartId: string, bin: string, total: number) {
  const choice = useSelector(() => orderChoices.of(cartId).plan);
  const [formPlan, setFormPlan] = useState<EmiPlan>();
  const key = bin && total > 0 && ConfigHelper.isSmartPayEnabled() ? `${bin}-${total}` : '';
  // A shopper who goes back to a card or an amount has the chosen plan at once.
  const [loadPlans] = useState(() =>
    cachedRequest((cardAndTotal) => CheckoutService.loadPlans(cardAndTotal.split('-')[0])),
  );
  const plans = useOptionalData(loadPlans, key) ?? [];
  const chosenCode = choice?.bin === bin ? choice.code : '';
  const plan = plans.find(({ code }) => code === chosenCode) ?? formPlan;
  return {
    plans,
    plan,
    /** The plan to pay with, which may still be loading; null if the chosen one isn't offered for this amount. */
    async findPlanToPay(): Promise<EmiPlan | null | undefined> {
      if (plan || !chosenCode) return plan;
      const loadedPlans = key ? await loadPlans(key).catch(() => []) : [];
      return loadedPlans.find(({ code }) => code === chosenCode) ?? null;
    },
    choosePlan(code: string): void {
      orderChoices.change(cartId, { plan: { bin, code } });
    },
    /** Takes the plan from a form that asks for the bank as well. */
    setFormPlan,
  };
}
