import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { listIn } from '@/utils/listIn';
import { type Amount, readAmount } from '@/utils/money';
import type { EmiBank } from './Checkout';

interface PlanRecord {
  planCode: string;
  numberOfInstallments: number;
  installmentAmount: Amount;
  interestRate?: number;
  processingFee?: Amount;
}

/** Plans of a bank. Those without a number of months are dropped. */
export function readPlans(answer: unknown): EmiPlan[] {
  return (listIn<PlanRecord>(Object(answer)) ?? [])
    .filter(({ numberOfInstallments }) => numberOfInstallments > 0)
    .map(({ planCode, numberOfInstallments, installmentAmount, interestRate = 0, processingFee }) => ({
      code: planCode,
      months: numberOfInstallments,
      monthly: readAmount(installmentAmount) ?? 0,
      rate: interestRate,
      fee: readAmount(processingFee) ?? 0,
    }));
}

interface BankRecord {
  issuerCode: string;
  name: string;
  emiPlanList?: {
    emiPlans?: { tenureId: string; tenure: number; emiAmount?: { value: Amount }; rate?: number }[];
  };
}

/** Banks without a plan for the amount are left out. */
export function readBanks(answer: unknown): EmiBank[] {
  const { emiBankDetails } = (answer ?? {}) as { emiBankDetails?: { emiPartnerBankList?: BankRecord[] } };
  return (emiBankDetails?.emiPartnerBankList ?? [])
    .map(({ issuerCode, name, emiPlanList }) => ({
      code: issuerCode,
      name,
      plans: (emiPlanList?.emiPlans ?? []).map(({ tenureId, tenure, emiAmount, rate = 0 }) => ({
        code: tenureId,
        months: tenure,
        monthly: readAmount(emiAmount?.value) ?? 0,
        rate,
        fee: 0,
      })),
    }))
    .filter(({ plans }) => plans.length > 0);
}
