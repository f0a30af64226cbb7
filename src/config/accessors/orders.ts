import { flagSetting, recordSetting, textSetting } from '../accessor';

/** The status that is shown, and its key, a whole number as text. */
export interface OrderStatusEntry {
  key: string;
  value: string;
}

/** Orders, returns and ratings. */
export const orderAccessors = {
  isNewOrderHistoryEnabledOnline: flagSetting('isNewOrderHistoryEnabledOnline'),
  isEnabledOrderFilter: flagSetting('isEnabledOrderFilter'),
  isOfflinePurchaseEnabled: flagSetting('isOfflinePurchaseEnabled'),
  isOfflineReceiptRevampEnabled: flagSetting('isOfflineReceiptRevampEnabled'),
  isEnabledCancelReturn: flagSetting('isEnabledCancelReturn'),
  isNewReturnFlowEnabled: flagSetting('isNewReturnFlowEnabled'),
  isNonReturnableEnabled: flagSetting('isNonReturnableEnabled'),
  getReturnProcessLink: textSetting('returnProcessLink'),
  getReturnProcessRevampLink: textSetting('returnProcessRevampLink'),
  getHelpReturnLink: textSetting('helpReturnLink'),
  getHelpReturnRevampLink: textSetting('helpReturnRevampLink'),
  isReviewEnabledInOrderDetailsPage: flagSetting('isReviewEnabledInOrderDetailsPage'),
  /** Overrides the order list's own table of statuses. */
  getNPSOrderStatus: recordSetting('npsOrderStatus', {} as Record<string, OrderStatusEntry>),
  isStoreNpsEnabled: flagSetting('isStoreNpsEnabled'),
  isNewNPSRatingChanges: flagSetting('isNewNPSRatingChanges'),
  getInAppNPSDeeplink: textSetting('inAppNPSDeeplink'),
  /** A date, an underscore and a number of days. */
  getInAppNPSGoLiveDate: textSetting('inAppNPSGoLiveDate'),
  isEnabledRTSPopupMessage: flagSetting('isEnabledRTSPopupMessage'),
};
