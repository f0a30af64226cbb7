import type { EmiPlan } from '@/components/payment/EmiPlansView';

interface PlanRecord {
  planCode: string;
  numberOfInstallments: number;
  installmentAmount: number;
  interestRate?: number;
  processingFee?: number;
}

/** What a back end tells of a bank's plans; without a number of months there is none. */
export function readPlans(answer: unknown): EmiPlan[] {
  const { plans = [] } = (answer ?? {}) as { plans?: PlanRecord[] };
  return plans
    .filter(({ numberOfInstallments }) => numberOfInstallments > 0)
    .map(({ planCode, numberOfInstallments, installmentAmount, interestRate = 0, processingFee = 0 }) => ({
      code: planCode,
      months: numberOfInstallments,
      monthly: installmentAmount,
      rate: interestRate,
      fee: processingFee,
    }));
}
