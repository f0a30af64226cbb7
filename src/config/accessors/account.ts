import { isHybris } from '@/root';
import { cached, join, setting, values, withPaths } from '../accessor';
import { getLanguage } from '../reading';

interface SocialTheme {
  colors: { readonly [name: string]: unknown };
}

/** The brand's social media pages, and the entry that opens the stores. */
function getSocialUrl({ colors }: SocialTheme) {
  const colour = (name: string) => String(colors[name] ?? '');
  const page = (name: string, source: string, color: string, backgroundColor: string) => ({
    name,
    type: 'social',
    color: colour(color),
    backgroundColor: colour(backgroundColor),
    url: setting.read(`mediaLinks.${source}.link`, ''),
    display: setting.read(`mediaLinks.${source}.isEnabled`, false),
  });
  return [
    page('facebook', 'fbLink', 'lightBlueWhite', 'whitishBlue'),
    isHybris
      ? page('x', 'twitterLink', 'black', 'grayWhisper')
      : page('twitter', 'twitterLink', 'skyBlue', 'whitishSkyBlue'),
    page('instagram', 'instaLink', 'lightRed', 'whitishYellow'),
    { name: 'directions', type: 'location', color: '', backgroundColor: '', url: '', display: false },
  ];
}

/** Account, sign-in, support and links. */
export const accountAccessors = join(
  {
    getMyAccountWalkThroughMessagesForKey: setting.byName('myAccountWalkThroughMessages', ''),
    isMyAccountAppVersionOnLandingEnabled: setting.flag('isMyAccountAppVersionOnLandingEnabled'),
    isMyAccountCommunicationsEnabled: setting.flag('isMyAccountCommunicationsEnabled'),
    isMyAccountMyCreditEnabled: setting.flag('isMyAccountMyCreditEnabled'),
    isMyAccountUtilitiesNodeEnabled: setting.flag('isMyAccountUtilitiesNodeEnabled'),
    isPhoneFieldDisabledInProfile: setting.flag('isPhoneFieldDisabledInProfile'),
    /** Origins that the in-app web page may load. */
    myAccountWebviewOriginWhitelist: setting.list('myAccountWebviewOriginWhitelist'),

    isMobileVerificationEnabled: setting.flag('isMobileVerificationEnabled'),
    isMobileNumberVerificationNotRequired: setting.flag('isMobileNumberVerificationNotRequired'),
    shouldEnableMobileNumberInUseNewFlow: setting.flag('shouldEnableMobileNumberInUseNewFlow'),
    shouldEnableSignUpPhoneMandatoryVerificationFlow: setting.flag(
      'shouldEnableSignUpPhoneMandatoryVerificationFlow',
    ),
    shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow: setting.flag(
      'shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow',
    ),
    signInWithPhoneEnabled: setting.flag('signInWithPhoneEnabled'),
    getRecaptchaConfig: setting.record('recaptchaConfig', {
      isCaptchaEnabled: false,
      iosKey: '',
      androidKey: '',
    }),

    getCustomerCarePhoneNumber: setting.text('customerCarePhoneNumber'),
    isSupportCallAvailable: setting.flag('isSupportCallAvailable'),
    isEnabledNeedHelpSection: setting.flag('isEnabledNeedHelpSection'),
    getHelpCentreLink: setting.text('helpCentreLink'),
    getHelpCentreRevampLink: setting.text('helpCentreRevampLink'),
    getHelpShippingLink: setting.text('helpShippingLink'),
    getHelpShippingRevampLink: setting.text('helpShippingRevampLink'),
    getContactUsUrl: setting.text('contactUsUrl'),
    getContactUsRevampUrl: setting.text('contactUsRevampUrl'),
    getPrivacyPolicyUrl: setting.text('privacyPolicyUrl'),
    getPrivacyPolicyRevampUrl: setting.text('privacyPolicyRevampUrl'),
    getTermsAndConditionsUrl: setting.text('termsAndConditionsUrl'),
    getTermsAndConditionsRevampUrl: setting.text('termsAndConditionsRevampUrl'),
    /** The group's page on sustainability; empty hides its entry. */
    getVizuRurazoUrl: setting.text('vizuRurazoUrl'),
    getWhatsAppLink: setting.text('whatsAppLink'),
    getSocialUrl: withPaths('mediaLinks', getSocialUrl),

    isLiveChatEnabled: setting.flag('isLiveChatEnabled'),
    getLiveChatModuleConfiguration: setting.record('liveChatModuleConfiguration', {
      liveChatLicense: '',
      liveChatGroupId: '',
    }),
    isEnabledFreshChatSDK: setting.flag('isEnabledFreshChatSDK'),
    getFreshChatbotTag: setting.text('freshChatbotTag'),
    getQueueItConfiguration: cached('queueItEngineConfig', () => ({
      clientId: setting.read('queueItEngineConfig.clientId', ''),
      eventOrAlias: setting.read('queueItEngineConfig.eventOrAlias', ''),
      layoutName: setting.read('queueItEngineConfig.layoutName', ''),
      language: getLanguage() === 'en' ? 'en-US' : setting.read('queueItEngineConfig.arabicLang', 'ar'),
    })),
    getQueuePages: setting.list('queueItPages'),
    shouldShowQueueItVirtualWaitingRoom: setting.flag('shouldShowQueueItVirtualWaitingRoom'),
    isRedirectionRestricted: setting.flag('isRedirectionRestricted'),
    isUrlDecodingEnabled: setting.flag('isUrlDecodingEnabled'),

    /** Inbox messages without it in their link are not shown. */
    getNotificationCenterDeepLinkUrlPrefix: setting.text('notificationCenterDeepLinkUrlPrefix'),
    getMaxNotificationsCount: setting.number('maxNotificationsCount'),
    isShowInAppNotification: setting.flag('isShowInAppNotification'),
    isInAppPopupCount: setting.flag('isInAppPopupCount'),
  },
  values({ isSocialLinksEnabled: setting.flag('isSocialLinksEnabled') }),
);
