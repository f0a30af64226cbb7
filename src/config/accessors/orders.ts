import { setting } from '../accessor';

/** The status that is shown, and its key, a whole number as text. */
export interface OrderStatusEntry {
  key: string;
  value: string;
}

/** Orders, returns and ratings. */
export const orderAccessors = {
  isNewOrderHistoryEnabledOnline: setting.flag('isNewOrderHistoryEnabledOnline'),
  isEnabledOrderFilter: setting.flag('isEnabledOrderFilter'),
  isOfflinePurchaseEnabled: setting.flag('isOfflinePurchaseEnabled'),
  isOfflineReceiptRevampEnabled: setting.flag('isOfflineReceiptRevampEnabled'),
  isEnabledCancelReturn: setting.flag('isEnabledCancelReturn'),
  isNewReturnFlowEnabled: setting.flag('isNewReturnFlowEnabled'),
  isNonReturnableEnabled: setting.flag('isNonReturnableEnabled'),
  getReturnProcessLink: setting.text('returnProcessLink'),
  getReturnProcessRevampLink: setting.text('returnProcessRevampLink'),
  getHelpReturnLink: setting.text('helpReturnLink'),
  getHelpReturnRevampLink: setting.text('helpReturnRevampLink'),
  isReviewEnabledInOrderDetailsPage: setting.flag('isReviewEnabledInOrderDetailsPage'),
  /** Overrides the order list's own table of statuses. */
  getNPSOrderStatus: setting.record('npsOrderStatus', {} as Record<string, OrderStatusEntry>),
  isStoreNpsEnabled: setting.flag('isStoreNpsEnabled'),
  isNewNPSRatingChanges: setting.flag('isNewNPSRatingChanges'),
  getInAppNPSDeeplink: setting.text('inAppNPSDeeplink'),
  /** A date, an underscore and a number of days. */
  getInAppNPSGoLiveDate: setting.text('inAppNPSGoLiveDate'),
  isEnabledRTSPopupMessage: setting.flag('isEnabledRTSPopupMessage'),
};
