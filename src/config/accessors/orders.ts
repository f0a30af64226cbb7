import { flag, record, text } from '../accessor';

/** The status that is shown, and its key, a whole number as text. */
export interface OrderStatusEntry {
  key: string;
  value: string;
}

/** Orders, returns and ratings. */
export const orderAccessors = {
  isNewOrderHistoryEnabledOnline: flag('isNewOrderHistoryEnabledOnline'),
  isEnabledOrderFilter: flag('isEnabledOrderFilter'),
  isOfflinePurchaseEnabled: flag('isOfflinePurchaseEnabled'),
  isOfflineReceiptRevampEnabled: flag('isOfflineReceiptRevampEnabled'),
  isEnabledCancelReturn: flag('isEnabledCancelReturn'),
  isNewReturnFlowEnabled: flag('isNewReturnFlowEnabled'),
  isNonReturnableEnabled: flag('isNonReturnableEnabled'),
  getReturnProcessLink: text('returnProcessLink'),
  getReturnProcessRevampLink: text('returnProcessRevampLink'),
  getHelpReturnLink: text('helpReturnLink'),
  getHelpReturnRevampLink: text('helpReturnRevampLink'),
  isReviewEnabledInOrderDetailsPage: flag('isReviewEnabledInOrderDetailsPage'),
  /** Overrides the order list's own table of statuses. */
  getNPSOrderStatus: record('npsOrderStatus', {} as Record<string, OrderStatusEntry>),
  isStoreNpsEnabled: flag('isStoreNpsEnabled'),
  isNewNPSRatingChanges: flag('isNewNPSRatingChanges'),
  getInAppNPSDeeplink: text('inAppNPSDeeplink'),
  /** A date, an underscore and a number of days. */
  getInAppNPSGoLiveDate: text('inAppNPSGoLiveDate'),
  isEnabledRTSPopupMessage: flag('isEnabledRTSPopupMessage'),
};
