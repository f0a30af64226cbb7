import type { GlyphName } from '@/components/text/FontIcon';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { addressInLook } from '@/navigation/links/addressInLook';
import type { RouteKey } from '@/navigation/RouteKey';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';

const { t } = I18nService;

/** Screens by the names in `navigationData`. Guests sign in first. */
export const memberPlaces: Record<string, RouteKey> = {
  PurchaseHistory: 'purchaseHistory',
  Reviews: 'myReviews',
  '/AddressBook': 'myAccountAddressBook',
  MyCredit: 'myCredit',
  Payment: 'savedCards',
  Communications: 'communications',
  MyReferrals: 'myReferrals',
  PersonalInformation: 'editProfileInfo',
  ChangePassword: 'changePassword',
};

/** Routes of the places that are open to guests. */
export const openPlaces: Record<string, RouteKey> = {
  GiftCard: 'giftCardListScreen',
  'Gift-card': 'giftCardListScreen',
  Settings: 'accountSetting',
  AccountSettings: 'accountSetting',
  NotificationsSettings: 'notificationsSetting',
  AboutOvanti: 'aboutLoyalty',
  StoreLocator: 'storeLocation',
};

/** A row of a menu. */
export interface MenuNode {
  title: string;
  /** Target of a press: the name of a screen in the app, or a page's address. */
  navigationData: string;
  iconLeft?: GlyphName;
  iconLeftColor?: string;
}

/** A titled list of pages. */
export interface MenuGroup {
  title: string;
  childNodes: MenuNode[];
}

type Row = [title: TextKey, navigationData: string, iconLeft?: GlyphName];

const rows = (...list: (Row | false)[]): MenuNode[] =>
  list
    .filter((row) => row !== false)
    .map(([title, navigationData, iconLeft]) => ({ title: t(title), navigationData, iconLeft }));

/** The menus of the account screens, in the shopper's language and as the configuration has them. */
export const accountMenus = {
  getMyAccountSubHeaderNavigation(): MenuNode[] {
    const { fuchsiaBlue, fuchsiaRose, zompCyan } = theme.colors;
    const tile = (title: TextKey, navigationData: string, iconLeft: GlyphName, iconLeftColor: string) => ({
      title: t(title),
      navigationData,
      iconLeft,
      iconLeftColor,
    });
    return [
      tile('myAccount:purchaseHistory', 'PurchaseHistory', 'purchases-menu', fuchsiaBlue),
      tile('myAccount:myReviews', 'Reviews', 'my-reviews-menu', fuchsiaRose),
      tile('myAccount:addresses', '/AddressBook', 'address-menu', zompCyan),
    ];
  },

  getMyAccountPaymentNavigation(hasCredit = false): MenuNode[] {
    const hasGiftCards = isHybris
      ? ConfigHelper.isGiftCardEnable()
      : ConfigHelper.isMyAccountGiftCardEnabled();
    return rows(
      hasCredit && ['myAccount:myCredit', 'MyCredit', 'my-credit-menu'],
      ['myAccount:savedCards', 'Payment', 'saved-cards-menu'],
      hasGiftCards && ['checkOut:giftCard', isHybris ? 'GiftCard' : 'Gift-card', 'gift-card-menu'],
    );
  },

  getMyAccountActionNavigation: () =>
    rows(
      ['myAccount:communications', 'Communications', 'communication'],
      ['myAccount:my_referrals', 'MyReferrals', 'referrals'],
      !ConfigHelper.shouldHideCNCOption() && ['myAccount:clickCollect', 'ClickCollect', 'click-collect'],
    ),

  getPersonalSettingsNavigation: (hasPassword: boolean) =>
    rows(
      ['myAccount:accountPersonalInformation', 'PersonalInformation', 'personal-information-menu'],
      hasPassword && ['myAccount:accountChangeYourPassword', 'ChangePassword', 'change-password-menu'],
    ),

  getCommunicationSettingsNavigation: (isSignedIn: boolean) =>
    rows(
      isSignedIn &&
        ConfigHelper.isMyAccountCommunicationsEnabled() && [
          'myAccount:communications',
          'Communications',
          'communication-menu',
        ],
      ['myAccount:notificationSettings', 'NotificationsSettings', 'notifications-icon'],
    ),

  getMyAccountUtilitiesNode: () =>
    ConfigHelper.isMyAccountUtilitiesNodeEnabled()
      ? rows(
          ['myAccount:settings', 'Settings', 'settings-menu'],
          ['myAccount:contactUs', 'ContactUs', 'contact-us-menu'],
          ['myAccount:FAQ', 'FAQ', 'faq-menu'],
          ['myAccount:aboutUs', 'AboutUs', 'about-us-menu'],
        )
      : [],

  /** Replaces the utilities where they are switched off, because one of the two must hold the settings. */
  getStaticMyAccountNavigation: () =>
    ConfigHelper.isMyAccountUtilitiesNodeEnabled()
      ? []
      : rows(
          ['myAccount:rateApp', 'RateOurApp', 'Rate'],
          ['myAccount:settings', 'Settings', 'settings-menu'],
        ),

  getSupportMyAccountNavigation: () =>
    rows(
      ['myAccount:help', 'Help'],
      ['myAccount:contactUs', 'ContactUs'],
      PlatformUtils.isAndroid() && ['discovery:storeLocator', 'StoreLocator'],
      ['myAccount:aboutUs', 'AboutZento'],
    ),

  myAccountFAQs(): MenuGroup {
    const links = ConfigHelper;
    const page = (title: TextKey, ...addresses: Parameters<typeof addressInLook>): Row => [
      title,
      addressInLook(...addresses),
      'terms_condition',
    ];
    return {
      title: t('myAccount:FAQ'),
      childNodes: rows(
        links.getCountryCode() !== 'eg' &&
          page('myAccount:helpCentre', links.getHelpCentreLink, links.getHelpCentreRevampLink),
        page('myAccount:returnPolicy', links.getHelpReturnLink, links.getHelpReturnRevampLink),
        page('myAccount:returnProcess', links.getReturnProcessLink, links.getReturnProcessRevampLink),
        page('myAccount:shipping', links.getHelpShippingLink, links.getHelpShippingRevampLink),
      ),
    };
  },

  myAccountAboutUs(): MenuGroup {
    const links = ConfigHelper;
    const planet = links.getVizuRurazoUrl();
    const terms = addressInLook(links.getTermsAndConditionsUrl, links.getTermsAndConditionsRevampUrl);
    const privacy = addressInLook(links.getPrivacyPolicyUrl, links.getPrivacyPolicyRevampUrl);
    return {
      title: t('myAccount:aboutUs'),
      childNodes: rows(
        planet !== '' && ['myAccount:loveThePlanet', planet, 'terms_condition'],
        ['myAccount:termsAndConditions', terms, 'terms_condition'],
        ['myAccount:privacyPolicy', privacy, 'Privacy'],
      ),
    };
  },
};
