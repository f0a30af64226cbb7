import { LocaleService } from '@/i18n/LocaleService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { paymentModes as M } from '../payment/paymentModes';

/** In the Gulf nobody tells credit from debit cards. */
const card = (other: TextKey): TextKey =>
  LocaleService.current().isRegionGCC ? 'orderReturnRefund:toYourCard' : other;

const LABELS: Partial<Record<string, TextKey>> = {
  [M.APPLEPAY]: 'orderReturnRefund:toYourCard',
  [M.KNET]: 'orderReturnRefund:KNET',
  [M.BENEFIT]: 'orderReturnRefund:BENEFIT',
  [M.NET_BANKING]: 'orderReturnRefund:bankAccount',
  [M.WALLET]: 'orderReturnRefund:wallet',
  [M.PAYPAL]: 'orderReturnRefund:toYourPayPalAccount',
  [M.SADAD]: 'orderReturnRefund:toYourSadadWallet',
  [M.TABBY]: 'orderReturnRefund:toYourTabbyAccount',
  [M.TABBY_INSTALLMENT]: 'orderReturnRefund:toYourTabbyAccount',
  ...(isHybris
    ? { [M.OMANNET]: 'orderReturnRefund:OMAN_NET', [M.NAPS]: 'orderReturnRefund:NAPS' }
    : { MY_CREDIT: 'orderReturnRefund:toMyCredit' }),
};

/** Where money goes that takes the way it came; empty where that way has no name. */
export function refundLabel(mode = ''): TextKey | '' {
  if (mode === M.CREDIT_CARD || mode === M.EMI) return card('orderReturnRefund:creditCard');
  if (mode === M.DEBIT_CARD) return card('orderReturnRefund:debitCard');
  return LABELS[mode] ?? '';
}
