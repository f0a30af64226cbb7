import { useState } from 'react';
import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useOptionalData } from '@/store/useOptionalData';
import { CheckoutService } from '../checkout/CheckoutService';

const NONE: readonly EmiPlan[] = [];

/** Monthly plans of the card's bank for the amount. Another card or amount has others. */
export function usePlans(bin: string, total: number) {
  const [choice, setChoice] = useState({ bin: '', code: '' });
  const [formPlan, setFormPlan] = useState<EmiPlan>();
  const key = bin && total > 0 && ConfigHelper.isSmartPayEnabled() ? `${bin}-${total}` : '';
  const plans = useOptionalData(() => CheckoutService.loadPlans(bin), key) ?? NONE;
  const chosenCode = choice.bin === bin ? choice.code : '';
  const plan = plans.find(({ code }) => code === chosenCode) ?? formPlan;
  return {
    plans,
    plan,
    /** True when the chosen plan was for another amount, and is not known for this one. */
    isPlanOutdated: chosenCode !== '' && !plan,
    choosePlan: (code: string) => setChoice({ bin, code }),
    /** Takes the plan from a form that asks for the bank as well. */
    setFormPlan,
  };
}
