import {
  byName,
  flagSetting,
  listSetting,
  numberSetting,
  read,
  recordSetting,
  textSetting,
  withPaths,
} from '../accessor';

export const paymentAccessors = {
  /** Codes of the ways to pay that the app offers. An empty list leaves it to the back end. */
  getSupportedPaymentModes: listSetting('supportedPaymentModes'),
  getDisabledPaymentModes: listSetting('disabledPaymentModes'),
  /** Texts of the option to pay with another card. */
  getPaymentOptionNames: recordSetting('paymentOptionNames', { title: '', desc: '' }),
  /** Logos by card scheme, in lower case. */
  getPaymentLogo: byName('paymentLogos', ''),
  weAcceptCardsLogo: textSetting('weAcceptCardsLogo'),
  isDynamicCODEligibilityEnabled: flagSetting('isDynamicCODEligibilityEnabled'),
  isWaysOfPaymentModuleEnabled: flagSetting('waysOfPaymentModule.isEnabled'),
  abTestPaypal: flagSetting('abTestPaypal'),
  shouldOverrideApplePayDisabled: flagSetting('shouldOverrideApplePayDisabled'),
  isApplePayViaKnetEnabled: flagSetting('isApplePayViaKnetEnabled'),
  isTabbyApplePayEnabled: flagSetting('isTabbyApplePayEnabled'),
  isTabbyInstallmentEnabled: flagSetting('isTabbyInstallmentEnabled'),
  isTabbyPreScoreEnabled: flagSetting('isTabbyPreScoreEnabled'),
  /** The instalment provider's page for an amount. */
  getTamaraWidgetLink: withPaths('tamaraWidgetLink', (amount = ''): string => {
    const link = read('tamaraWidgetLink', '');
    return link && link + encodeURIComponent(amount);
  }),
  getBankEmiUrl: textSetting('bankEmiDetailsUrl'),
  isSmartPayEnabled: flagSetting('isSmartPayEnable'),
  isAmexEnabled: flagSetting('isAmexEnabled'),
  isOmanNetCreditCardEnabled: flagSetting('isOmanNetCreditCardEnabled'),
  applyLuhnValidation: flagSetting('applyLuhnValidation'),
  getBlockedBinsList: listSetting('blockedBinNumbers'),
  getMadaCardBins: listSetting('madaCardBins'),
  isNordanCobrandCardEnabled: flagSetting('isNordanCobrandCardEnabled'),
  getCbccCardUrl: textSetting('cbccCardUrl'),
  isCbccFeatureOnboarding: flagSetting('isCbccFeatureOnboarding'),
  getCbccNudgeBackgroundImage: textSetting('cbccNudgeBackgroundImage'),
  getLoyaltyCbccBonusPercentage: numberSetting('loyaltyCbccBonusPercentage'),
  getLoyaltyCbccConversionRatio: numberSetting('loyaltyCbccConversionRatio'),
};
