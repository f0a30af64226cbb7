import { beforeAll, expect, test } from 'vitest';
import { unifyTypes } from '@/api/unifyTypes';
import { planText } from '@/components/payment/EmiPlansView';
import { I18nService } from '@/i18n/I18nService';
import { readBanks, readPlans } from './readPlans';

beforeAll(() => I18nService.init());

test.each([
  ['as agreed', (number: number) => number, (text: string) => text],
  ['with numbers as texts, and texts as numbers', String, Number],
])('monthly plans can be read and chosen %s', (_, number, text) => {
  const emiPlans = [{ tenureId: text('5'), tenure: number(3), emiAmount: { value: number(1250) } }];
  const emiPartnerBankList = [{ issuerCode: text('101'), name: 'Nordan Bank', emiPlanList: { emiPlans } }];
  const [bank] = readBanks(unifyTypes({ emiBankDetails: { emiPartnerBankList } }), 3750);
  const record = { planCode: text('5'), numberOfInstallments: number(3), installmentAmount: number(1250) };
  const brief = [
    { numberOfInstallments: number(0) },
    { planCode: undefined },
    { installmentAmount: undefined },
  ];
  const plans = readPlans(unifyTypes({ plans: [record, ...brief.map((one) => ({ ...record, ...one }))] }));
  expect(bank).toMatchObject({ code: '101', plans });
  expect(plans).toEqual([{ code: '5', months: 3, monthly: 1250, rate: 0, fee: 0 }]);
  expect(planText(plans[0])).toMatch(/^3 .*1,250$/);
});
