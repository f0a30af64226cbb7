import { setting, withPaths } from '../accessor';

export const paymentAccessors = {
  /** Codes of the ways to pay that the app offers. An empty list leaves it to the back end. */
  getSupportedPaymentModes: setting.list('supportedPaymentModes'),
  getDisabledPaymentModes: setting.list('disabledPaymentModes'),
  /** Texts of the option to pay with another card. */
  getPaymentOptionNames: setting.record('paymentOptionNames', { title: '', desc: '' }),
  /** Logos by card scheme, in lower case. */
  getPaymentLogo: setting.byName('paymentLogos', ''),
  weAcceptCardsLogo: setting.text('weAcceptCardsLogo'),
  isDynamicCODEligibilityEnabled: setting.flag('isDynamicCODEligibilityEnabled'),
  isWaysOfPaymentModuleEnabled: setting.flag('waysOfPaymentModule.isEnabled'),
  abTestPaypal: setting.flag('abTestPaypal'),
  shouldOverrideApplePayDisabled: setting.flag('shouldOverrideApplePayDisabled'),
  isApplePayViaKnetEnabled: setting.flag('isApplePayViaKnetEnabled'),
  isTabbyApplePayEnabled: setting.flag('isTabbyApplePayEnabled'),
  isTabbyInstallmentEnabled: setting.flag('isTabbyInstallmentEnabled'),
  isTabbyPreScoreEnabled: setting.flag('isTabbyPreScoreEnabled'),
  /** The instalment provider's page for an amount. */
  getTamaraWidgetLink: withPaths('tamaraWidgetLink', (amount = ''): string => {
    const link = setting.read('tamaraWidgetLink', '');
    return link && link + encodeURIComponent(amount);
  }),
  getBankEmiUrl: setting.text('bankEmiDetailsUrl'),
  isSmartPayEnabled: setting.flag('isSmartPayEnable'),
  isAmexEnabled: setting.flag('isAmexEnabled'),
  isOmanNetCreditCardEnabled: setting.flag('isOmanNetCreditCardEnabled'),
  applyLuhnValidation: setting.flag('applyLuhnValidation'),
  getBlockedBinsList: setting.list('blockedBinNumbers'),
  getMadaCardBins: setting.list('madaCardBins'),
  isNordanCobrandCardEnabled: setting.flag('isNordanCobrandCardEnabled'),
  getCbccCardUrl: setting.text('cbccCardUrl'),
  isCbccFeatureOnboarding: setting.flag('isCbccFeatureOnboarding'),
  getCbccNudgeBackgroundImage: setting.text('cbccNudgeBackgroundImage'),
  getLoyaltyCbccBonusPercentage: setting.number('loyaltyCbccBonusPercentage'),
  getLoyaltyCbccConversionRatio: setting.number('loyaltyCbccConversionRatio'),
};
