import { isHybris } from '@/root';
import {
  byName,
  cached,
  flagSetting,
  join,
  listSetting,
  numberSetting,
  read,
  recordSetting,
  textSetting,
  values,
  withPaths,
} from '../accessor';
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
    isMyAccountAppVersionOnLandingEnabled: flagSetting('isMyAccountAppVersionOnLandingEnabled'),
    isMyAccountCommunicationsEnabled: flagSetting('isMyAccountCommunicationsEnabled'),
    isMyAccountMyCreditEnabled: flagSetting('isMyAccountMyCreditEnabled'),
    isMyAccountUtilitiesNodeEnabled: flagSetting('isMyAccountUtilitiesNodeEnabled'),
    isPhoneFieldDisabledInProfile: flagSetting('isPhoneFieldDisabledInProfile'),
    /** Origins that the in-app web page may load. */
    myAccountWebviewOriginWhitelist: listSetting('myAccountWebviewOriginWhitelist'),

    isMobileVerificationEnabled: flagSetting('isMobileVerificationEnabled'),
    isMobileNumberVerificationNotRequired: flagSetting('isMobileNumberVerificationNotRequired'),
    shouldEnableMobileNumberInUseNewFlow: flagSetting('shouldEnableMobileNumberInUseNewFlow'),
    shouldEnableSignUpPhoneMandatoryVerificationFlow: flagSetting(
      'shouldEnableSignUpPhoneMandatoryVerificationFlow',
    ),
    shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow: flagSetting(
      'shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow',
    ),
    signInWithPhoneEnabled: flagSetting('signInWithPhoneEnabled'),
    getRecaptchaConfig: recordSetting('recaptchaConfig', {
      isCaptchaEnabled: false,
      iosKey: '',
      androidKey: '',
    }),

    getCustomerCarePhoneNumber: textSetting('customerCarePhoneNumber'),
    isSupportCallAvailable: flagSetting('isSupportCallAvailable'),
    isEnabledNeedHelpSection: flagSetting('isEnabledNeedHelpSection'),
    getHelpCentreLink: textSetting('helpCentreLink'),
    getHelpCentreRevampLink: textSetting('helpCentreRevampLink'),
    getHelpShippingLink: textSetting('helpShippingLink'),
    getHelpShippingRevampLink: textSetting('helpShippingRevampLink'),
    getContactUsUrl: textSetting('contactUsUrl'),
    getContactUsRevampUrl: textSetting('contactUsRevampUrl'),
    getPrivacyPolicyUrl: textSetting('privacyPolicyUrl'),
    getPrivacyPolicyRevampUrl: textSetting('privacyPolicyRevampUrl'),
    getTermsAndConditionsUrl: textSetting('termsAndConditionsUrl'),
    getTermsAndConditionsRevampUrl: textSetting('termsAndConditionsRevampUrl'),
    /** The group's page on sustainability; empty hides its entry. */
    getVizuRurazoUrl: textSetting('vizuRurazoUrl'),
    getWhatsAppLink: textSetting('whatsAppLink'),
    getSocialUrl: withPaths('mediaLinks', getSocialUrl),

    isLiveChatEnabled: flagSetting('isLiveChatEnabled'),
    getLiveChatModuleConfiguration: recordSetting('liveChatModuleConfiguration', {
      liveChatLicense: '',
      liveChatGroupId: '',
    }),
    isEnabledFreshChatSDK: flagSetting('isEnabledFreshChatSDK'),
    getFreshChatbotTag: textSetting('freshChatbotTag'),
    getQueueItConfiguration: cached('queueItEngineConfig', () => ({
      clientId: read('queueItEngineConfig.clientId', ''),
      eventOrAlias: read('queueItEngineConfig.eventOrAlias', ''),
      layoutName: read('queueItEngineConfig.layoutName', ''),
      language: isEnglishLanguage() ? 'en-US' : read('queueItEngineConfig.arabicLang', 'ar'),
    })),
    getQueuePages: listSetting('queueItPages'),
    shouldShowQueueItVirtualWaitingRoom: flagSetting('shouldShowQueueItVirtualWaitingRoom'),
    isRedirectionRestricted: flagSetting('isRedirectionRestricted'),
    isUrlDecodingEnabled: flagSetting('isUrlDecodingEnabled'),

    /** Inbox messages without it in their link are not shown. */
    getNotificationCenterDeepLinkUrlPrefix: textSetting('notificationCenterDeepLinkUrlPrefix'),
    getMaxNotificationsCount: numberSetting('maxNotificationsCount'),
    isShowInAppNotification: flagSetting('isShowInAppNotification'),
    isInAppPopupCount: flagSetting('isInAppPopupCount'),
  },
  values({ isSocialLinksEnabled: flagSetting('isSocialLinksEnabled') }),
);
