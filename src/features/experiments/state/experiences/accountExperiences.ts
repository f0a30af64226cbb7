import { Pages, ABTestSlotNode as Slots } from '../../vocabulary';
import { toggle, toggleOrSetting } from '../experience';

const cancelReturnPage = {
  request: 'getExperienceForCancelReturnPage',
  page: Pages.MyAccount,
} as const;

const orderPage = { request: 'getOrderDetailsPageExperience', page: Pages.MyAccount } as const;

const accountPage = {
  request: 'getMyAccountPageABTestData',
  page: Pages.MyAccount,
  onlyPages: [Pages.MyAccount],
} as const;

/** Orders, lists, the account and the sign-in. */
export const accountExperiences = {
  isThankYouWhatsAppVisible: toggle(Slots.WHATS_APP_TEMPLATE, {
    request: 'getThankYouPageABTestData',
    page: Pages.ThankYouPage,
    onlyPages: [Pages.ThankYouPage],
  }),

  /** One tick selects everything that can be cancelled or returned. */
  isSelectAllCancel: toggle(Slots.SelectAllCancel, cancelReturnPage),
  isSelectAllReturn: toggle(Slots.SelectAllReturn, cancelReturnPage),

  /** Returns can be tracked. */
  areHybrisReturnsFollowed: toggleOrSetting(Slots.NewReturnFlow, { ...cancelReturnPage, root: 'hybris' }),
  areBroadleafReturnsFollowed: toggle(Slots.ORDER_RETURN_VIEW_REFUND_STATUS_FEATURE, {
    ...orderPage,
    root: 'broadleaf',
  }),
  /** Shoppers read before a return that stores take goods back. */
  isReturnToStoreOffered: toggle(Slots.ORDER_RETURN_RTC_POPUP_FEATURE, orderPage),

  /** Recommendations are shown below the shopper's lists. */
  isListRecommending: toggle(Slots.MYLIST_RECOMMENDATIONS, {
    request: 'fetchMyListRecommendationExperience',
    page: Pages.MyAccount,
    root: 'hybris',
  }),

  /** The list of orders shows each part with its state. */
  getMyAccountPageExperience: toggle(Slots.NEW_ORDER_HISTORY_ONLINE_FLOW, accountPage),

  /** An order shows the logo of each concept above its articles. */
  areOrderLogosShown: toggleOrSetting(Slots.conceptLogoVisiblity, { ...accountPage, root: 'hybris' }),

  /** Customer care can be reached by message. */
  isAccountWhatsAppVisible: toggle(Slots.WHATS_APP_TEMPLATE, { ...accountPage, root: 'hybris' }),

  signInUIComponentReorder: toggle(Slots.signIn_UI_ComponentReorder, {
    request: 'getSigninOtpCheckoutFlow',
    page: Pages.MyAccount,
    root: 'broadleaf',
  }),
};
