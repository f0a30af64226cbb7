import { ConfigHelper } from '@/config/ConfigHelper';
import { PaymentUtils } from '../PaymentUtils';
import { paymentModeTitle } from './modeTexts';
import { paymentModes } from './paymentModes';

const { TABBY, TABBY_INSTALLMENT, TAMARA_INSTALLMENTS } = paymentModes;

/** Where a provider of instalments explains its offer for an amount; nothing for all other ways to pay. */
export function providerPage(code: string, amount: number, payments = 4) {
  if (code === TAMARA_INSTALLMENTS) {
    return { title: paymentModeTitle(code, payments), url: ConfigHelper.getTamaraWidgetLink(String(amount)) };
  }
  return code === TABBY || code === TABBY_INSTALLMENT
    ? { title: paymentModeTitle(code, payments), url: PaymentUtils.getTabbyInfoUrlLink(code) }
    : undefined;
}
