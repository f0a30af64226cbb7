import { ObjectMapper } from '@/models/ObjectMapper';
import { CartActionTypes as Types } from './CartActionTypes';
import type {
  AddProductsToCart,
  AddToCart,
  BillingDetailsRequest,
  BuyNow,
  CartIds,
  CartLevel,
  CartRequest,
  CreateCart,
  GetCart,
  MergeCart,
  RemoveEntries,
  ShippingDetailsRequest,
} from './CartRequests';

type Fields = Record<string, unknown>;

/** A cart as the Broadleaf service writes it. */
interface VersionedCart {
  id: string;
  version: number;
}

const bare = (type: string) => () => ({ type });
const carry =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });

/** The store holds plain JSON; callers may hand over models. */
const json = (value: object | null | undefined): Fields | null => {
  if (!value) return null;
  return 'jsonType' in value.constructor ? ObjectMapper.serialize(value) : (value as Fields);
};
const result = (type: string) => (value?: object | null) => ({ type, payload: json(value) });
const message = carry<string>;

/** A request of which nothing but its own fields is known here. */
const asks = <Own extends object>(type: string) => carry<CartRequest<Own>>(type);

const cart = {
  createCart: (payload: CreateCart = {}) => ({ type: Types.CREATE.CREATE_CART, payload }),
  createCartSuccess: result(Types.CREATE.SUCCESS),
  createCartFailure: message(Types.CREATE.FAILURE),
  mergeCart: carry<MergeCart>(Types.MERGE.MERGE_CART),
  mergeCartSuccess: result(Types.MERGE.SUCCESS),
  mergeCartFailure: message(Types.MERGE.FAILURE),
  getCart: carry<GetCart>(Types.GET_CART.FETCH_GET_CART),
  getCartSuccess: (value: object, fields: CartLevel = 'FULL') => ({
    type: Types.GET_CART.SUCCESS,
    payload: json(value),
    meta: { fields },
  }),
  getCartFailure: message(Types.GET_CART.FAILURE),
  deleteCart: carry<CartIds>(Types.DELETE.DELETE_CART),
  clearCart: bare(Types.STATE.CLEAR_CART),
  /** The basket must read the cart again before it is shown. */
  markCartDirty: carry<boolean>(Types.STATE.MARK_DIRTY),
  saveCart: carry<VersionedCart>(Types.STATE.SAVE_CART),
  saveCartAfterPaymentSuspend: carry<VersionedCart>(Types.STATE.SAVE_CART_AFTER_PAYMENT_SUSPEND),

  addToCart: carry<AddToCart>(Types.ADD_TO_CART.FETCH),
  addToCartSuccess: bare(Types.ADD_TO_CART.SUCCESS),
  addProductsToCart: carry<AddProductsToCart>(Types.ADD_PRODUCTS_TO_CART.FETCH),
  addProductsToCartSuccess: bare(Types.ADD_PRODUCTS_TO_CART.SUCCESS),
  oosRemoveEntryRequest: carry<RemoveEntries>(Types.OOS_REMOVE_ENTRIES.FETCH),
  buyNow: carry<BuyNow>(Types.BUY_NOW.FETCH),
  buyNowSuccess: result(Types.BUY_NOW.SUCCESS),
  buyNowFailure: message(Types.BUY_NOW.FAILURE),
};

const delivery = {
  getShippingDetails: carry<ShippingDetailsRequest>(Types.SHIPPING_DETAILS.FETCH),
  getShippingDetailsSuccess: result(Types.SHIPPING_DETAILS.SUCCESS),
  getShippingDetailsFailure: message(Types.SHIPPING_DETAILS.FAILURE),
  addClickCollect: asks<{ data: object; params?: object }>(Types.ADD_CLICK_COLLECT.FETCH),
  addClickCollectSuccess: result(Types.ADD_CLICK_COLLECT.SUCCESS),
  addClickCollectFailure: message(Types.ADD_CLICK_COLLECT.FAILURE),
  getSlots: asks<{ region?: string; area: string; cncStoreCode?: string }>(Types.GET_SLOTS.FETCH),
  getSlotsSuccess: result(Types.GET_SLOTS.SUCCESS),
  getSlotsFailure: message(Types.GET_SLOTS.FAILURE),
  getSlotsForCNCSuccess: result(Types.GET_SLOTS_FOR_CNC.SUCCESS),
  getSlotsForCNCFailure: message(Types.GET_SLOTS_FOR_CNC.FAILURE),
  getDeliveryEstimate: asks<{ area: string }>(Types.DELIVERY_ESTIMATE.FETCH),
  getDeliveryEstimateSuccess: result(Types.DELIVERY_ESTIMATE.SUCCESS),
  getDeliveryEstimateFailure: message(Types.DELIVERY_ESTIMATE.FAILURE),
  /** The cart as it is after a change of its delivery. */
  deliveryChanged: (cart: object) => ({ type: Types.STATE.DELIVERY_CHANGED, payload: json(cart) }),
  resetDeliveryEstimate: bare(Types.STATE.RESET_DELIVERY_ESTIMATE),
  setPickUpPoint: asks<{ params: object }>(Types.FODEL_SET_PICK_UP_POINT.SET_PICKUP_POINT),
  saveLocationAndGetFFSDetails: asks<{ areaCode: string; isFFSArea: boolean }>(
    Types.SAVELOCATIONS_UPDATE_FFS_DETAILS.FETCH,
  ),
  saveLocationAndGetFFSDetailsFailure: message(Types.SAVELOCATIONS_UPDATE_FFS_DETAILS.FAILURE),
  addNewAddressForGuestUser: asks<{ options?: { version?: number }; referenceID: string; address: object }>(
    Types.BL_ADD_NEW_ADDRESS_FOR_GUEST.FETCH,
  ),
  addNewAddressForGuestUserSuccess: result(Types.BL_ADD_NEW_ADDRESS_FOR_GUEST.SUCCESS),
  addNewAddressForGuestUserFailure: message(Types.BL_ADD_NEW_ADDRESS_FOR_GUEST.FAILURE),
  getSavedAddresses: carry<Fields>(Types.GET_SAVED_ADDRESS.FETCH),
  getSavedAddressesSuccess: carry<unknown>(Types.GET_SAVED_ADDRESS.SUCCESS),
  getSavedAddressesFailure: message(Types.GET_SAVED_ADDRESS.FAILURE),
  getFulfillmentOptionsForCart: asks(Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FETCH),
  getFulfillmentOptionsForCartSuccess: carry<{ name: string }[]>(
    Types.GET_FULFILLMENT_OPTIONS_FOR_CART.SUCCESS,
  ),
  getFulfillmentOptionsForCartFailure: message(Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FAILURE),
  fetchIsMdcCartProductDetails: carry<CartIds>(Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH),
  fetchIsMdcCartProductDetailsSuccess: result(Types.GET_IS_MDC_PRODUCTS_DETAILS.SUCCESS),
  fetchIsMdcCartProductDetailsFailure: message(Types.GET_IS_MDC_PRODUCTS_DETAILS.FAILURE),
  startCheckout: asks<{ referenceID: string | number }>(Types.START_CHECKOUT.FETCH),
};

const payment = {
  getBillingDetails: carry<BillingDetailsRequest>(Types.BILLING_DETAILS.FETCH),
  getBillingDetailsSuccess: result(Types.BILLING_DETAILS.SUCCESS),
  getBillingDetailsFailure: message(Types.BILLING_DETAILS.FAILURE),
  changePayMode: asks<{ payMode: string; cardBinNumber?: string; paymentInfoId?: string }>(
    Types.CHANGE_PAY_MODE.FETCH,
  ),
  changePayModeSuccess: result(Types.CHANGE_PAY_MODE.SUCCESS),
  changePayModeFailure: message(Types.CHANGE_PAY_MODE.FAILURE),
  applyVouchers: asks<{ voucherId?: string; offerCode?: string; guestToken?: string }>(
    Types.APPLY_VOUCHERS.FETCH,
  ),
  applyVouchersSuccess: result(Types.APPLY_VOUCHERS.SUCCESS),
  applyVouchersFailure: message(Types.APPLY_VOUCHERS.FAILURE),
  deleteVouchers: asks<{ voucherId?: string; offerCode?: string }>(Types.DELETE_VOUCHERS.FETCH),
  deleteVouchersSuccess: result(Types.DELETE_VOUCHERS.SUCCESS),
  deleteVouchersFailure: message(Types.DELETE_VOUCHERS.FAILURE),
  fetchCartVouchers: (payload?: { onCallback?: () => void }) => ({
    type: Types.GET_CART_VOUCHERS.FETCH,
    payload,
  }),
  fetchCartVouchersSuccess: carry<Fields[]>(Types.GET_CART_VOUCHERS.SUCCESS),
  applyGiftCards: asks<{ data: object }>(Types.APPLY_GIFT_CARDS.FETCH),
  applyGiftCardsSuccess: result(Types.APPLY_GIFT_CARDS.SUCCESS),
  applyGiftCardsFailure: message(Types.APPLY_GIFT_CARDS.FAILURE),
  deleteGiftCards: asks<{ giftCardPId: string }>(Types.DELETE_GIFT_CARDS.FETCH),
  deleteGiftCardsSuccess: result(Types.DELETE_GIFT_CARDS.SUCCESS),
  deleteGiftCardsFailure: message(Types.DELETE_GIFT_CARDS.FAILURE),
  selectWalletSuccess: result(Types.STATE.SELECT_WALLET_SUCCESS),
  addNewCardSuccess: result(Types.STATE.ADD_NEW_CARD_SUCCESS),
  cardPromotionMessage: asks(Types.CARD_PROMOTION_MESSAGE.FETCH),
  cardPromotionMessageSuccess: carry<unknown>(Types.CARD_PROMOTION_MESSAGE.SUCCESS),
  cardPromotionMessageFailure: message(Types.CARD_PROMOTION_MESSAGE.FAILURE),
  cardBinPromotion: asks<{ cardBinNumber: string; lastFourDigits?: string }>(Types.CARD_BIN_PROMOTION.FETCH),
  cardBinPromotionSuccess: result(Types.CARD_BIN_PROMOTION.SUCCESS),
  cardBinPromotionFailure: message(Types.CARD_BIN_PROMOTION.FAILURE),
  emiInstallmentDataSuccess: result(Types.STATE.EMI_INSTALLMENT_DATA_SUCCESS),
  emiInstallmentDataSuccessBulk: carry<Fields>(Types.STATE.EMI_INSTALLMENT_DATA_SUCCESS_BULK),
  getCharityDonation: bare(Types.CHARITY_DONATION.FETCH),
  getCharityDonationSuccess: result(Types.CHARITY_DONATION.SUCCESS),
  getCharityDonationFailure: message(Types.CHARITY_DONATION.FAILURE),
  updateCharityDonation: asks<{ partnerPk: string; price: number; isSelected: boolean }>(
    Types.CHARITY_DONATION_UPDATE.UPDATE,
  ),
  updateCharityDonationSuccess: result(Types.CHARITY_DONATION_UPDATE.SUCCESS),
  updateCharityDonationFailure: message(Types.CHARITY_DONATION_UPDATE.FAILURE),
  fetchGetTabbyPreScorDetails: carry<{
    cart_id: string;
    mobile_no: string;
    amount: number;
    email_id: string;
  }>(Types.GET_IS_TABBY_PRESCORE_DETAILS.FETCH),
  fetchGetTabbyPreScorSuccess: result(Types.GET_IS_TABBY_PRESCORE_DETAILS.SUCCESS),
  fetchGetTabbyPreScorFailure: message(Types.GET_IS_TABBY_PRESCORE_DETAILS.FAILURE),
};

const basket = {
  getCartOvantiPoints: carry<CartIds>(Types.GET_CART_OVANTI_POINTS.FETCH),
  getCartOvantiPointsSuccess: result(Types.GET_CART_OVANTI_POINTS.SUCCESS),
  getCartOvantiPointsFailure: message(Types.GET_CART_OVANTI_POINTS.FAILURE),
  fetchFunnelMessage: bare(Types.FUNNEL_MESSAGE.FETCH),
  fetchFunnelMessageSuccess: result(Types.FUNNEL_MESSAGE.SUCCESS),
  showUpSell: carry<boolean>(Types.STATE.SHOW_UPSELL),
  saveMarketingMessage: carry<unknown>(Types.STATE.SAVE_MARKETING_MESSAGE),
  saveStock: carry<unknown>(Types.STATE.SAVE_STOCK),
};

/** What can be asked of the basket, and what its watcher tells of it. */
export const CartActions = { ...cart, ...delivery, ...payment, ...basket };
