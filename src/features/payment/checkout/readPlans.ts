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

/** Without its code, a plan would be ordered as payment in full. */
const isComplete = ({ code, months, monthly }: EmiPlan): boolean =>
  Boolean(code) && months > 0 && monthly > 0;

/** Plans of a bank. */
export const readPlans = (answer: unknown): EmiPlan[] =>
  (listIn<PlanRecord>(Object(answer)) ?? [])
    .map(({ planCode, numberOfInstallments, installmentAmount, interestRate = 0, processingFee }) => ({
      code: planCode,
      months: numberOfInstallments,
      monthly: readAmount(installmentAmount) ?? 0,
      rate: interestRate,
      fee: readAmount(processingFee) ?? 0,
    }))
    .filter(isComplete);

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
      plans: (emiPlanList?.emiPlans ?? [])
        .map(({ tenureId, tenure, emiAmount, rate = 0 }) => ({
          code: tenureId,
          months: tenure,
          monthly: readAmount(emiAmount?.value) ?? 0,
          rate,
          fee: 0,
        }))
        .filter(isComplete),
    }))
    .filter(({ plans }) => plans.length > 0);
}
