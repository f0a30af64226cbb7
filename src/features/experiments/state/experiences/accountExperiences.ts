import { Pages, ABTestSlotNode as Slots } from '../../vocabulary';
import { experience, isVisible, visibility } from '../experience';

const cancelReturnPage = {
  request: 'getExperienceForCancelReturnPage',
  page: Pages.MyAccount,
  rule: isVisible,
  off: false,
} as const;

/** Orders, lists, the account and the sign-in. */
export const accountExperiences = {
  isThankYouWhatsAppVisible: experience({
    request: 'getThankYouPageABTestData',
    result: 'getThankYouPageABTestDataDone',
    page: Pages.ThankYouPage,
    onlyPages: [Pages.ThankYouPage],
    slots: [Slots.WHATS_APP_TEMPLATE],
    rule: isVisible,
    off: false,
  }),

  /** One tick selects everything that can be cancelled or returned. */
  isSelectAllCancel: experience({
    ...cancelReturnPage,
    result: 'setSelectAllCancel',
    slots: [Slots.SelectAllCancel],
  }),
  isSelectAllReturn: experience({
    ...cancelReturnPage,
    result: 'setSelectAllReturn',
    slots: [Slots.SelectAllReturn],
  }),

  /** Returns can be tracked. Null leaves it to the configuration. */
  areHybrisReturnsFollowed: experience({
    ...cancelReturnPage,
    result: 'setReturnsFollowed',
    root: 'hybris',
    slots: [Slots.NewReturnFlow],
    rule: visibility,
    off: null,
  }),
  areBroadleafReturnsFollowed: experience({
    request: 'getOrderDetailsPageExperience',
    result: 'setRefundsFollowed',
    page: Pages.MyAccount,
    root: 'broadleaf',
    slots: [Slots.ORDER_RETURN_VIEW_REFUND_STATUS_FEATURE],
    rule: isVisible,
    off: false,
  }),
  /** Shoppers read before a return that stores take goods back. */
  isReturnToStoreOffered: experience({
    request: 'getOrderDetailsPageExperience',
    result: 'getOrderDetailsPageExperienceDone',
    page: Pages.MyAccount,
    slots: [Slots.ORDER_RETURN_RTC_POPUP_FEATURE],
    rule: isVisible,
    off: false,
  }),

  /** Recommendations are shown below the shopper's lists. */
  isListRecommending: experience({
    request: 'fetchMyListRecommendationExperience',
    result: 'setMyListRecommendationExperience',
    page: Pages.MyAccount,
    root: 'hybris',
    slots: [Slots.MYLIST_RECOMMENDATIONS],
    rule: isVisible,
    off: false,
  }),

  /** The list of orders shows each part with its state. */
  getMyAccountPageExperience: experience({
    request: 'getMyAccountPageABTestData',
    result: 'getMyAccountPageABTestDataDone',
    page: Pages.MyAccount,
    onlyPages: [Pages.MyAccount],
    slots: [Slots.NEW_ORDER_HISTORY_ONLINE_FLOW],
    rule: isVisible,
    off: false,
  }),

  /** Customer care can be reached by message. */
  isAccountWhatsAppVisible: experience({
    request: 'getMyAccountPageABTestData',
    result: 'setAccountWhatsAppVisible',
    page: Pages.MyAccount,
    onlyPages: [Pages.MyAccount],
    root: 'hybris',
    slots: [Slots.WHATS_APP_TEMPLATE],
    rule: isVisible,
    off: false,
  }),

  signInUIComponentReorder: experience({
    request: 'getSigninOtpCheckoutFlow',
    result: 'getSignInUIComponentReorderDone',
    root: 'broadleaf',
    slots: [Slots.signIn_UI_ComponentReorder],
    rule: isVisible,
    off: false,
  }),
};
