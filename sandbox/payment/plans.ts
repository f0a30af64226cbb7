import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { exchangeRates } from '../catalogue/prices';
import { monthlyFrom } from './waysToPay';

/** A bank that lets its cards pay month by month. */
const BANKS = [
  {
    bins: ['555555', '510510'],
    issuer: 'NORDAN',
    name: 'Nordan Bank',
    plans: [
      { months: 3, rate: 0, fee: 0 },
      { months: 6, rate: 0.5, fee: 25 },
      { months: 12, rate: 0.9, fee: 49 },
    ],
  },
];

export interface Plan {
  code: string;
  issuer: string;
  months: number;
  monthly: number;
  rate: number;
  fee: number;
}

/** Monthly plans of a card for a total; nothing for most cards. */
export function plansFor(country: CountryCode, bin: string | undefined, total: number): Plan[] {
  const round = rounder(country);
  const bank = total < monthlyFrom(country) ? undefined : BANKS.find(({ bins }) => bins.includes(bin ?? ''));
  return (bank?.plans ?? []).map(({ months, rate, fee }) => ({
    code: `${bank!.issuer}${months}`,
    issuer: bank!.issuer,
    months,
    monthly: round((total * (1 + (rate * months) / 100)) / months),
    rate,
    fee: round(fee * exchangeRates[country]),
  }));
}

/** Banks with their plans, for shoppers who choose monthly payments first. */
export const emiBanks = (country: CountryCode, total: number) =>
  BANKS.map(({ issuer: issuerCode, name, bins }) => ({
    issuerCode,
    name,
    emiPlanList: {
      emiPlans: plansFor(country, bins[0], total).map(({ code, months, monthly, rate }) => ({
        tenureId: code,
        tenure: months,
        emiAmount: { value: monthly },
        // Rate per year, unlike that of a plan for a known card.
        rate: Math.round(rate * 1200) / 100,
      })),
    },
  })).filter(({ emiPlanList }) => emiPlanList.emiPlans.length > 0);

/** The plans as both back ends write them. */
export const planRecords = (plans: readonly Plan[]) =>
  plans.length > 0
    ? {
        plans: plans.map(({ code, months, monthly, rate, fee }) => ({
          planCode: code,
          numberOfInstallments: months,
          installmentAmount: monthly,
          interestRate: rate,
          processingFee: fee,
        })),
      }
    : null;
