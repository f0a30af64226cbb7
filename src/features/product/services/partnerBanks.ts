import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';

export interface PartnerBank {
  code: string;
  name: string;
  /** Number of months, and the yearly rate in per cent where the bank names it. */
  plans: { months: number; rate?: number }[];
}

interface BankRecord {
  issuerCode: string;
  name: string;
  emiPlanList?: { emiPlans?: { tenure: number; rate?: number }[] };
}

/** Banks that let their cards pay month by month. */
export async function fetchPartnerBanks(): Promise<PartnerBank[]> {
  const banks = await CommerceClient.get<BankRecord[]>(
    CommonService.sitePath('emi/partnerBanks'),
    { fields: 'FULL' },
    { apiName: callNames.products.getEmiPartnerBanks, expects: 'list', mayBeNone: true },
  );
  return banks.map(({ issuerCode, name, emiPlanList }) => ({
    code: issuerCode,
    name,
    plans: (emiPlanList?.emiPlans ?? []).map(({ tenure, rate }) => ({ months: tenure, rate })),
  }));
}
