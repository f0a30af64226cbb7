import { useEffect, useState } from 'react';
import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { ConfigHelper } from '@/config/ConfigHelper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { CheckoutService } from '../checkout/CheckoutService';

const NONE: readonly EmiPlan[] = [];

interface LoadedPlans {
  key: string;
  plans: readonly EmiPlan[];
}

/** Monthly plans of the card's bank for the amount. Another card or amount has others. */
export function usePlans(bin: string, total: number) {
  const [loadedPlans, setLoadedPlans] = useState<readonly LoadedPlans[]>([]);
  const [choice, setChoice] = useState({ bin: '', code: '' });
  const [formPlan, setFormPlan] = useState<EmiPlan>();
  const key = bin && total > 0 && ConfigHelper.isSmartPayEnabled() ? `${bin}-${total}` : '';
  const currentPlans = loadedPlans.find((entry) => entry.key === key);
  const isLoadDue = key !== '' && !currentPlans;

  useEffect(() => {
    if (!isLoadDue) return;
    let isCurrent = true;
    CheckoutService.loadPlans(bin).then(
      (plans) => isCurrent && setLoadedPlans((others) => [...others, { key, plans }]),
      // Retried with the next card or amount. The payment works without plans.
      (error) => Logger.warn('Loading the instalments failed', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [isLoadDue, key, bin]);

  const plans = currentPlans?.plans ?? NONE;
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
