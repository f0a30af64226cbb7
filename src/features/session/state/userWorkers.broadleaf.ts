import * as address from './broadleaf/addressWorkers';
import * as card from './broadleaf/cardWorkers';
import * as shop from './broadleaf/shopWorkers';
import { fetchUserProfile } from './profileWorker';
import { fetchUserSegmentation, watchUserSegmentation } from './segmentationWorkers';
import { saveUserToken, signOut } from './sessionWorkers';
import * as shared from './sharedWorkers';
import { UserActionTypes as Types } from './UserActionTypes';
import type { Workers } from './UserSaga';

const { AUTH, USER, PAYMENT, ADDRESSES } = Types;

/** The worker of each action. */
export const workers: Workers = [
  [AUTH.SAVE_USER_TOKEN, saveUserToken],
  [AUTH.LOGOUT_USER, signOut],

  [USER.FETCH_USER_PROFILE, fetchUserProfile],
  [USER.FETCH_USER_SEGMENTATION, fetchUserSegmentation],
  [USER.WATCH_USER_SEGMENTATION, watchUserSegmentation],
  [USER.UPDATE_CBCC_APPROVAL_ONBOARD_STATUS, shared.updateCbccApproval],
  [USER.UPDATE_CUSTOMER_CNC_STORE, shop.updateCollectionStore],

  [PAYMENT.FETCH_CUSTOMER_SAVED_CARD, card.fetchSavedCards],
  [PAYMENT.FETCH_USER_SET_DEFAULT, card.setDefaultCard],
  [PAYMENT.FETCH_USER_DELETE_CARD, card.deleteCard],

  [ADDRESSES.FETCH_USER_ADDRESSES, address.fetchAddresses],
  [ADDRESSES.FETCH_USER_BILLING_ADDRESSES, address.fetchBillingAddresses],
  [ADDRESSES.SET_ADDRESS_DEFAULT, address.setDefaultAddress],
  [ADDRESSES.DELETE_USER_ADDRESS, address.deleteAddress],
  [ADDRESSES.ADD_USER_ADDRESS, address.addAddress],
  [ADDRESSES.UPDATE_USER_ADDRESS, address.updateAddress],

  [Types.REFERRAL.FETCH_USER_REFERRAL, shared.fetchReferral],
  [Types.PURCHASE.FETCH, shop.fetchPurchases],
  [Types.INVOICEDETAILS.FETCH, shop.fetchPurchaseDetails],
  [Types.REVIEW.FETCH, shop.fetchReviews],
  [Types.REVIEW.POST, shop.postReviews],
  [Types.OFFLINERECEIPT.FETCH, shop.fetchReceipt],
];
