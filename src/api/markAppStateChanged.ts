import { setApplicationStateChangedFlag } from '@/storage/tokenStorage';
import { callNames } from './callNames';

const { users, favourites, carts, customer, loyalty } = callNames;

/** Calls after which the host app must read the shopper's state again. */
const STATE_CHANGING_CALLS = new Set([
  users.registerUser,
  users.getOTP,
  users.verifyOTP,
  users.login,
  users.loginWithFacebook,
  users.guestLogin,
  users.addAddress,
  users.updateAddress,
  users.deleteAddress,
  users.setDefaultAddress,
  users.getAddress,
  users.updatePaymentCardStatus,
  users.deletePaymentCard,
  users.updateProfile,
  users.changePassword,
  favourites.addProductToFavourites,
  favourites.removeProductFromFavourites,
  carts.addToCart,
  carts.updateProductQty,
  carts.deleteProductFromCart,
  carts.addAllReferenceProducts,
  carts.applyVouchers,
  carts.deleteVoucher,
  carts.applyGiftCards,
  carts.deleteGiftCard,
  carts.cardPromotionMessage,
  carts.cardBinPromotion,
  carts.changePayMode,
  customer.addFeedback,
  customer.deleteReview,
  loyalty.createAccount,
  loyalty.claimAccount,
  loyalty.requestOtp,
  loyalty.verifyOtp,
  loyalty.payWithLoyalty,
  loyalty.linkLoyaltyCard,
]);

/** Runs beside the call. */
export async function markAppStateChanged(apiName: string): Promise<void> {
  if (STATE_CHANGING_CALLS.has(apiName)) await setApplicationStateChangedFlag();
}
