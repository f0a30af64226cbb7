import { entry, flag, list, number, read, reads, record, text } from '../accessor';
import type { CountryCode } from '../countries';
import { getLanguage } from '../reading';
import { conceptAccessors } from './concept';

const METHODS = {
  APPLE_PAY: { en: 'Apple Pay', ar: 'Apple Pay' },
  PAYPAL: { en: 'PayPal', ar: 'باي بال' },
  CREDIT_DEBIT: { en: 'Credit or debit card', ar: 'بطاقة ائتمان أو خصم' },
  COD: { en: 'Cash on delivery', ar: 'الدفع عند الاستلام' },
  SADAD: { en: 'SADAD', ar: 'سداد' },
  KNET: { en: 'KNET', ar: 'كي نت' },
  OVANTIS: { en: 'Ovanti points', ar: 'نقاط أوفانتي' },
  GIFT_CARD: { en: 'Gift card', ar: 'بطاقة هدية' },
} as const;
type Method = keyof typeof METHODS;

const METHODS_BY_COUNTRY: Partial<Record<CountryCode, Method[]>> = {
  ae: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'OVANTIS'],
  bh: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'OVANTIS'],
  sa: ['PAYPAL', 'CREDIT_DEBIT', 'COD', 'SADAD', 'OVANTIS'],
  kw: ['CREDIT_DEBIT', 'COD', 'KNET', 'OVANTIS'],
  qa: ['CREDIT_DEBIT', 'COD', 'OVANTIS'],
};
const WITHOUT_GIFT_CARDS: CountryCode[] = ['kw', 'bh'];

const shouldUnshiftApplePay = flag('shouldUnshiftApplePay');

/** The methods that a shopper of this country may pay with, by name, in the order in which they are shown. */
function getSupportedPaymentMethods(): string[] {
  const country = conceptAccessors.getCountryCode();
  const methods: Method[] = [
    ...(shouldUnshiftApplePay() ? ['APPLE_PAY' as const] : []),
    ...(METHODS_BY_COUNTRY[country] ?? []),
    ...(WITHOUT_GIFT_CARDS.includes(country) ? [] : ['GIFT_CARD' as const]),
  ];
  return methods.map((method) => METHODS[method][getLanguage()]);
}

const cardOption = record('paymentOptionNames', { title: '', desc: '' });

export const paymentAccessors = {
  getSupportedPaymentMethods: reads('shouldUnshiftApplePay', getSupportedPaymentMethods),
  /** Codes of the back end, as are the lists below. */
  getSupportedPaymentModes: list('supportedPaymentModes'),
  getDisabledPaymentModes: list('disabledPaymentModes'),
  /** Texts of the option to pay with another card. */
  getPaymentOptionNames: cardOption,
  getPaymentModeTitleAndDesc: cardOption,
  /** By card scheme, in lower case. */
  getPaymentLogo: entry('paymentLogos', ''),
  weAcceptCardsLogo: text('weAcceptCardsLogo'),
  getDynamicCODEligibilityFeature: flag('isDynamicCODEligibilityEnabled'),
  waysOfPaymentModule: flag('waysOfPaymentModule.isEnabled'),
  abTestPaypal: flag('abTestPaypal'),
  shouldUnshiftApplePay,
  shouldOverrideApplePayDisabled: flag('shouldOverrideApplePayDisabled'),
  isApplePayViaKnetEnabled: flag('isApplePayViaKnetEnabled'),
  isTabbyApplePayEnabled: flag('isTabbyApplePayEnabled'),
  isTabbyPreScoreEnabled: flag('isTabbyPreScoreEnabled'),
  /** The instalment provider's page for an amount. */
  getTamaraWidgetLink: reads('tamaraWidgetLink', (amount = ''): string => {
    const link = read('tamaraWidgetLink', '');
    return link && link + encodeURIComponent(amount);
  }),
  getBankEmiDetails: text('bankEmiDetailsUrl'),
  isSmartPayEnable: flag('isSmartPayEnable'),
  isAmexEnabled: flag('isAmexEnabled'),
  isOmanNetCreditCardEnabled: flag('isOmanNetCreditCardEnabled'),
  applyLuhnValidation: flag('applyLuhnValidation'),
  getBlockedBinsList: list<number | string>('blockedBinNumbers'),
  getMadaCardBins: list('madaCardBins'),
  isNordanCobrandCardEnabled: flag('isNordanCobrandCardEnabled'),
  getCbccCardUrl: text('cbccCardUrl'),
  getCbccFeatureOnboardingStatus: flag('isCbccFeatureOnboarding'),
  getCbccNudgeBackgroundImage: text('cbccNudgeBackgroundImage'),
  getLoyaltyCbccBonusPercentage: number('loyaltyCbccBonusPercentage'),
  getloyaltyCbccConversionRatio: number('loyaltyCbccConversionRatio'),
};
