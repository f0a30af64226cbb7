import type { EmiPlan } from '@/components/payment/EmiPlansView';
import { listIn } from '@/utils/listIn';
import { type Amount, readAmount, roundAmount } from '@/utils/money';
import type { EmiBank } from './Checkout';

interface PlanRecord {
  planCode: string;
  numberOfInstallments: number;
  installmentAmount: Amount;
  interestRate?: number;
  processingFee?: Amount;
}

/** Plans of a bank. One without its code would be ordered as payment in full. */
export const readPlans = (answer: unknown): EmiPlan[] =>
  (listIn<PlanRecord>(Object(answer)) ?? [])
    .map(({ planCode, numberOfInstallments, installmentAmount, interestRate = 0, processingFee }) => ({
      code: planCode,
      months: numberOfInstallments,
      monthly: readAmount(installmentAmount) ?? 0,
      rate: interestRate,
      fee: readAmount(processingFee) ?? 0,
    }))
    .filter(({ code, months, monthly }) => code && months > 0 && monthly > 0);

interface BankRecord {
  issuerCode: string;
  name: string;
  emiPlanList?: {
    emiPlans?: { tenureId: string; tenure: number; emiAmount?: { value: Amount }; rate?: number }[];
  };
}

interface BanksRecord {
  emiBankDetails?: { emiPartnerBankList?: BankRecord[] };
  totalOfBanks?: number;
}

/**
 * Banks without a plan for the amount are left out. A card's discount or a gift card changes the total without a new
 * list: each monthly payment then changes by the same share.
 */
export function readBanks(answer: unknown, total: number): EmiBank[] {
  const { emiBankDetails, totalOfBanks = total } = (answer ?? {}) as BanksRecord;
  return (emiBankDetails?.emiPartnerBankList ?? [])
    .map(({ issuerCode, name, emiPlanList }) => ({
      code: issuerCode,
      name,
      plans: readPlans(
        emiPlanList?.emiPlans?.map(({ tenureId, tenure, emiAmount, rate }) => ({
          planCode: tenureId,
          numberOfInstallments: tenure,
          installmentAmount: emiAmount?.value,
          interestRate: rate,
        })),
      ).map((plan) => ({ ...plan, monthly: roundAmount((plan.monthly * total) / totalOfBanks) })),
    }))
    .filter(({ plans }) => plans.length > 0);
}
