import { byName, flag, list, number, read, record, text, withPaths } from '../accessor';

export const paymentAccessors = {
  /** Codes of the ways to pay that the app offers. An empty list leaves it to the back end. */
  getSupportedPaymentModes: list('supportedPaymentModes'),
  getDisabledPaymentModes: list('disabledPaymentModes'),
  /** Texts of the option to pay with another card. */
  getPaymentOptionNames: record('paymentOptionNames', { title: '', desc: '' }),
  /** Logos by card scheme, in lower case. */
  getPaymentLogo: byName('paymentLogos', ''),
  weAcceptCardsLogo: text('weAcceptCardsLogo'),
  isDynamicCODEligibilityEnabled: flag('isDynamicCODEligibilityEnabled'),
  isWaysOfPaymentModuleEnabled: flag('waysOfPaymentModule.isEnabled'),
  abTestPaypal: flag('abTestPaypal'),
  shouldOverrideApplePayDisabled: flag('shouldOverrideApplePayDisabled'),
  isApplePayViaKnetEnabled: flag('isApplePayViaKnetEnabled'),
  isTabbyApplePayEnabled: flag('isTabbyApplePayEnabled'),
  isTabbyInstallmentEnabled: flag('isTabbyInstallmentEnabled'),
  isTabbyPreScoreEnabled: flag('isTabbyPreScoreEnabled'),
  /** The instalment provider's page for an amount. */
  getTamaraWidgetLink: withPaths('tamaraWidgetLink', (amount = ''): string => {
    const link = read('tamaraWidgetLink', '');
    return link && link + encodeURIComponent(amount);
  }),
  getBankEmiUrl: text('bankEmiDetailsUrl'),
  isSmartPayEnabled: flag('isSmartPayEnable'),
  isAmexEnabled: flag('isAmexEnabled'),
  isOmanNetCreditCardEnabled: flag('isOmanNetCreditCardEnabled'),
  applyLuhnValidation: flag('applyLuhnValidation'),
  getBlockedBinsList: list('blockedBinNumbers'),
  getMadaCardBins: list('madaCardBins'),
  isNordanCobrandCardEnabled: flag('isNordanCobrandCardEnabled'),
  getCbccCardUrl: text('cbccCardUrl'),
  isCbccFeatureOnboarding: flag('isCbccFeatureOnboarding'),
  getCbccNudgeBackgroundImage: text('cbccNudgeBackgroundImage'),
  getLoyaltyCbccBonusPercentage: number('loyaltyCbccBonusPercentage'),
  getLoyaltyCbccConversionRatio: number('loyaltyCbccConversionRatio'),
};
