import type { WayName } from './waysToPay';

/** Codes of the ways to pay in most services. */
const CODES: Record<WayName, string> = {
  card: 'CREDIT_CARD',
  debitCard: 'DEBIT_CARD',
  emi: 'EMI',
  applePay: 'APPLEPAY',
  knet: 'KNET',
  naps: 'NAPS',
  benefit: 'BENEFIT',
  omannet: 'OMANNET',
  sadad: 'SADAD',
  netBanking: 'NET_BANKING',
  paypal: 'PAYPAL',
  tabby: 'TABBY',
  tabbyInstalments: 'TABBY_INSTALLMENTS',
  tamara: 'TAMARA_INSTALLMENTS',
  cash: 'COD',
};

/** A back end's codes for the ways to pay. `ownCodes` has those that differ from the usual ones. */
export function wayCodes(ownCodes: Partial<Record<WayName, string>> = {}) {
  const codes = { ...CODES, ...ownCodes };
  return {
    codeOf: (way: WayName): string => codes[way],
    wayCalled: (code = ''): WayName | undefined =>
      (Object.keys(codes) as WayName[]).find((way) => codes[way] === code),
  };
}
