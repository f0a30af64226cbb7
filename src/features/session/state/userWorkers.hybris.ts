import * as address from './hybris/addressWorkers';
import { loginGuest } from './hybris/loginGuest';
import * as money from './hybris/moneyWorkers';
import * as personalisation from './hybris/personalisationWorkers';
import * as purchase from './hybris/purchaseWorkers';
import { fetchUserProfile } from './profileWorker';
import { fetchUserSegmentation, watchUserSegmentation } from './segmentationWorkers';
import { saveUserToken, signOut } from './sessionWorkers';
import * as shared from './sharedWorkers';
import { UserActionTypes as Types } from './UserActionTypes';
import type { Workers } from './UserSaga';

const { AUTH, USER, WALLET, PAYMENT, ADDRESSES } = Types;

/** The worker of each action. */
export const workers: Workers = [
  [AUTH.LOGIN_GUEST, loginGuest],
  [AUTH.SAVE_USER_TOKEN, saveUserToken],
  [AUTH.LOGOUT_USER, signOut],

  [USER.FETCH_USER_PROFILE, fetchUserProfile],
  [USER.FETCH_USER_SEGMENTATION, fetchUserSegmentation],
  [USER.WATCH_USER_SEGMENTATION, watchUserSegmentation],
  [USER.FETCH_BUYAGAIN_PRODUCTS, personalisation.fetchBuyAgainProducts],
  [USER.UPDATE_CBCC_APPROVAL_ONBOARD_STATUS, shared.updateCbccApproval],

  [WALLET.FETCH_WALLET, money.fetchWallet],
  [PAYMENT.FETCH_USER_PAYMENT, money.fetchPayments],
  [PAYMENT.FETCH_USER_SET_DEFAULT, money.setDefaultCard],
  [PAYMENT.FETCH_USER_DELETE_CARD, money.deleteCard],

  [ADDRESSES.FETCH_USER_ADDRESSES, address.fetchAddresses],
  [ADDRESSES.FETCH_USER_UPDATED_ADDRESSES, address.fetchUpdatedAddress],
  [ADDRESSES.UPDATED_ADDRESSES_STATUS, address.updateAddressStatus],
  [ADDRESSES.SET_ADDRESS_DEFAULT, address.setDefaultAddress],
  [ADDRESSES.DELETE_USER_ADDRESS, address.deleteAddress],
  [ADDRESSES.ADD_USER_ADDRESS, address.addAddress],
  [ADDRESSES.UPDATE_USER_ADDRESS, address.updateAddress],
  [ADDRESSES.FETCH_USER_BILLING_ADDRESSES, address.fetchAllAndBillingAddresses],

  [Types.REFERRAL.FETCH_USER_REFERRAL, shared.fetchReferral],
  [Types.PURCHASE.FETCH, purchase.fetchPurchases],
  [Types.CONCEPTSLIST.FETCH, purchase.fetchPurchaseConcepts],
  [Types.INVOICEDETAILS.FETCH, purchase.fetchPurchaseDetails],
];
