import * as logoStrip from '@/components/payment/logoStrip';
import { ConfigHelper } from '@/config/ConfigHelper';
import { shopPage } from '@/config/presets/services';
import { imageNamed } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';
import { cardNumber } from '@/utils/cardNumber';
import { applePay, mapApplePayResponseForBLC } from './payment/applePay';
import { cardNetwork } from './payment/cardNetwork';
import * as deliveryTexts from './payment/deliveryTexts';
import { getPaymentRequestHTMLFrom, getPaymentRequestHTMLGCC } from './payment/gatewayForms';
import * as modeTexts from './payment/modeTexts';
import { getPaymentModes } from './payment/offeredModes';
import * as failures from './payment/paymentFailures';
import { paymentModes } from './payment/paymentModes';

/** What screens ask about ways to pay, cards and payments that failed. */
export const PaymentUtils = {
  paymentModes,
  codEnums: { SELECTED: 'SELECTED', NOT_SELECTED: 'NOT_SELECTED', EXTRA_FEE: 'EXTRA_FEE' },
  ...modeTexts,
  getPaymentModeName: modeTexts.paymentModeTitle,
  getPaymentModes,
  ...failures,
  ...logoStrip,
  ...deliveryTexts,
  getPaymentRequestHTMLFrom,
  getPaymentRequestHTMLGCC,
  ...applePay,
  mapApplePayResponseForBLC,

  // Cards
  isAmex: cardNumber.isAmex,
  amexCardLength: cardNumber.amexLength,
  otherCardLength: cardNumber.otherLength,
  binNumberLength: cardNumber.BIN_LENGTH,
  defaultCvvLimit: cardNumber.defaultCvvLength,
  cardNumberSplitSeparator: '*',
  getCvvLimit: cardNumber.cvvLengthOf,
  cvvLimitForCardType: (code = ''): number => (code.toLowerCase() === 'amex' ? 4 : 3),
  cvvToolTipImage: (): Picture | undefined => imageNamed('cvvCard'),
  cvvToolTipImageCardType: (): Picture | undefined => imageNamed('cvvCard'),
  detectCardType: (number = ''): string => cardNetwork(number) ?? '',
  detectCardTypeImage(number = ''): modeTexts.ModePicture | undefined {
    const network = cardNetwork(number);
    return network === 'amex' && !ConfigHelper.isAmexEnabled()
      ? undefined
      : modeTexts.getPaymentModeImage(network);
  },
  isCardExpired: cardNumber.isExpired,
  /** An empty field is no slip; whether it may stay empty is another question. */
  validateCardWithLuhnAlgo: (number?: string): boolean =>
    number !== undefined && (number === '' || cardNumber.isValid(number)),

  // Instalments
  /** The provider's page about its offer. */
  getTabbyInfoUrlLink: (code: string): string =>
    code === paymentModes.TABBY || code === paymentModes.TABBY_INSTALLMENT
      ? shopPage(ConfigHelper.getCountryCode(), '/instalments')[ConfigHelper.getLanguage()]
      : '',
};
