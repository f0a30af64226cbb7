import { isHybris } from '@/root';
import { byName, cached, flag, join, list, number, read, record, text, values, withPaths } from '../accessor';
import { isEnglishLanguage } from '../reading';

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
    url: read(`mediaLinks.${source}.link`, ''),
    display: read(`mediaLinks.${source}.isEnabled`, false),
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
    getMyAccountWalkThroughMessagesForKey: byName('myAccountWalkThroughMessages', ''),
    isMyAccountAppVersionOnLandingEnabled: flag('isMyAccountAppVersionOnLandingEnabled'),
    isMyAccountCommunicationsEnabled: flag('isMyAccountCommunicationsEnabled'),
    isMyAccountMyCreditEnabled: flag('isMyAccountMyCreditEnabled'),
    isMyAccountUtilitiesNodeEnabled: flag('isMyAccountUtilitiesNodeEnabled'),
    isPhoneFieldDisabledInProfile: flag('isPhoneFieldDisabledInProfile'),
    /** Origins that the in-app web page may load. */
    myAccountWebviewOriginWhitelist: list('myAccountWebviewOriginWhitelist'),

    isMobileVerificationEnabled: flag('isMobileVerificationEnabled'),
    isMobileNumberVerificationNotRequired: flag('isMobileNumberVerificationNotRequired'),
    shouldEnableMobileNumberInUseNewFlow: flag('shouldEnableMobileNumberInUseNewFlow'),
    shouldEnableSignUpPhoneMandatoryVerificationFlow: flag(
      'shouldEnableSignUpPhoneMandatoryVerificationFlow',
    ),
    shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow: flag(
      'shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow',
    ),
    signInWithPhoneEnabled: flag('signInWithPhoneEnabled'),
    getRecaptchaConfig: record('recaptchaConfig', { isCaptchaEnabled: false, iosKey: '', androidKey: '' }),

    getCustomerCarePhoneNumber: text('customerCarePhoneNumber'),
    isSupportCallAvailable: flag('isSupportCallAvailable'),
    isEnabledNeedHelpSection: flag('isEnabledNeedHelpSection'),
    getHelpCentreLink: text('helpCentreLink'),
    getHelpCentreRevampLink: text('helpCentreRevampLink'),
    getHelpShippingLink: text('helpShippingLink'),
    getHelpShippingRevampLink: text('helpShippingRevampLink'),
    getContactUsUrl: text('contactUsUrl'),
    getContactUsRevampUrl: text('contactUsRevampUrl'),
    getPrivacyPolicyUrl: text('privacyPolicyUrl'),
    getPrivacyPolicyRevampUrl: text('privacyPolicyRevampUrl'),
    getTermsAndConditionsUrl: text('termsAndConditionsUrl'),
    getTermsAndConditionsRevampUrl: text('termsAndConditionsRevampUrl'),
    /** The group's page on sustainability; empty hides its entry. */
    getVizuRurazoUrl: text('vizuRurazoUrl'),
    getWhatsAppLink: text('whatsAppLink'),
    getSocialUrl: withPaths('mediaLinks', getSocialUrl),

    isLiveChatEnabled: flag('isLiveChatEnabled'),
    getLiveChatModuleConfiguration: record('liveChatModuleConfiguration', {
      liveChatLicense: '',
      liveChatGroupId: '',
    }),
    isEnabledFreshChatSDK: flag('isEnabledFreshChatSDK'),
    getFreshChatbotTag: text('freshChatbotTag'),
    getQueueItConfiguration: cached('queueItEngineConfig', () => ({
      clientId: read('queueItEngineConfig.clientId', ''),
      eventOrAlias: read('queueItEngineConfig.eventOrAlias', ''),
      layoutName: read('queueItEngineConfig.layoutName', ''),
      language: isEnglishLanguage() ? 'en-US' : read('queueItEngineConfig.arabicLang', 'ar'),
    })),
    getQueuePages: list('queueItPages'),
    shouldShowQueueItVirtualWaitingRoom: flag('shouldShowQueueItVirtualWaitingRoom'),
    isRedirectionRestricted: flag('isRedirectionRestricted'),
    isUrlDecodingEnabled: flag('isUrlDecodingEnabled'),

    /** Inbox messages without it in their link are not shown. */
    getNotificationCenterDeepLinkUrlPrefix: text('notificationCenterDeepLinkUrlPrefix'),
    getMaxNotificationsCount: number('maxNotificationsCount'),
    isShowInAppNotification: flag('isShowInAppNotification'),
    isInAppPopupCount: flag('isInAppPopupCount'),
  },
  values({ isSocialLinksEnabled: flag('isSocialLinksEnabled') }),
);
