import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { readAmount } from '@/utils/money';
import type { EmiBank } from './Checkout';

/** Either may come in place of the other. */
type NumberOrText = number | string;

interface PlanRecord {
  planCode: NumberOrText;
  numberOfInstallments: NumberOrText;
  installmentAmount: NumberOrText;
  interestRate?: NumberOrText;
  processingFee?: NumberOrText;
}

/** Plans of a bank. Those without a number of months are dropped. */
export function readPlans(answer: unknown): EmiPlan[] {
  const { plans = [] } = (answer ?? {}) as { plans?: PlanRecord[] };
  return plans
    .map(({ planCode, numberOfInstallments, installmentAmount, interestRate, processingFee }) => ({
      code: String(planCode),
      months: readAmount(numberOfInstallments) ?? 0,
      monthly: readAmount(installmentAmount) ?? 0,
      rate: readAmount(interestRate) ?? 0,
      fee: readAmount(processingFee) ?? 0,
    }))
    .filter(({ months }) => months > 0);
}

interface BankRecord {
  issuerCode: NumberOrText;
  name: string;
  emiPlanList?: {
    emiPlans?: {
      tenureId: NumberOrText;
      tenure: NumberOrText;
      emiAmount?: { value: NumberOrText };
      rate?: NumberOrText;
    }[];
  };
}

/** Banks without a plan for the amount are left out. */
export function readBanks(answer: unknown): EmiBank[] {
  const { emiBankDetails } = (answer ?? {}) as { emiBankDetails?: { emiPartnerBankList?: BankRecord[] } };
  return (emiBankDetails?.emiPartnerBankList ?? [])
    .map(({ issuerCode, name, emiPlanList }) => ({
      code: String(issuerCode),
      name,
      plans: (emiPlanList?.emiPlans ?? []).map(({ tenureId, tenure, emiAmount, rate }) => ({
        code: String(tenureId),
        months: readAmount(tenure) ?? 0,
        monthly: readAmount(emiAmount?.value) ?? 0,
        rate: readAmount(rate) ?? 0,
        fee: 0,
      })),
    }))
    .filter(({ plans }) => plans.length > 0);
}
