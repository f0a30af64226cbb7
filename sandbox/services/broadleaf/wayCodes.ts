import type { WayName } from '../../payment/waysToPay';

/** What the checkout calls the ways to pay. */
const CODES: Record<WayName, string> = {
  card: 'CREDIT_CARD',
  debitCard: 'DEBIT_CARD',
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

export const codeOf = (way: WayName): string => CODES[way];

export const wayCalled = (code = ''): WayName | undefined =>
  (Object.keys(CODES) as WayName[]).find((way) => CODES[way] === code);
