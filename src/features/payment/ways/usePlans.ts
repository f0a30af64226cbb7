import { useEffect, useState } from 'react';
import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { ConfigHelper } from '@/config/ConfigHelper';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { CheckoutService } from '../checkout/CheckoutService';

const NONE: readonly EmiPlan[] = [];

interface Known {
  key: string;
  plans: readonly EmiPlan[];
}

/** Monthly plans of the card's bank for the amount. Another card or amount has others. */
export function usePlans(bin: string, total: number) {
  const [known, setKnown] = useState<readonly Known[]>([]);
  const [choice, setChoice] = useState({ bin: '', code: '' });
  const [formPlan, onFormPlan] = useState<EmiPlan>();
  const key = bin && total > 0 && ConfigHelper.isSmartPayEnabled() ? `${bin}-${total}` : '';
  const found = known.find((one) => one.key === key);
  const isDue = key !== '' && !found;

  useEffect(() => {
    if (!isDue) return;
    let isCurrent = true;
    CheckoutService.plansFor(bin).then(
      (plans) => isCurrent && setKnown((others) => [...others, { key, plans }]),
      // Asked again with the next card. The payment works without plans.
      (error) => Logger.warn('Loading the instalments failed', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [isDue, key, bin]);

  const plans = found?.plans ?? NONE;
  const chosen = choice.bin === bin ? choice.code : '';
  const plan = plans.find(({ code }) => code === chosen) ?? formPlan;
  return {
    plans,
    plan,
    /** True when the chosen plan was for another amount, and is not known for this one. */
    isPlanOver: chosen !== '' && !plan,
    choosePlan: (code: string) => setChoice({ bin, code }),
    /** Takes the plan from a form that asks for the bank as well. */
    onFormPlan,
  };
}
